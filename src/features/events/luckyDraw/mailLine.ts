import { CVConfig } from '../../../sdk/settings/CVConfig';

/** Says where players can write to. Without a support mailbox in the build, this is empty. */
export function mailLine() {
  const mailbox = CVConfig.getConfig().s_support_mail;
  return mailbox && `官方邮箱地址：${mailbox}`;
}
