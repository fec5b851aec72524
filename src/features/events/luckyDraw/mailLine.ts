import { CVConfig } from '../../../sdk/settings/CVConfig';

/** Says where players can write to. A build without a support mailbox says nothing. */
export function mailLine() {
  const mailbox = CVConfig.getConfig().s_support_mail;
  return mailbox && `官方邮箱地址：${mailbox}`;
}
