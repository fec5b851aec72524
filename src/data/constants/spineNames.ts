/** 2D figures that code can use by name: the keys of `SPINE_DB_ID`. Each needs its row in `spine_db`. */
// biome-ignore format: packed, or it would take hundreds of lines
export const spineNames = [
  'yindao', 'lajitong1', 'lajitong2', 'jinyu', 'qieping', 'ui_pingzi01', 'ui_pingzi02', 'ui_pingzi03', 'ui_pingzi04',
  'ui_pingzi05', 'role_qiulie', 'ui_luping', 'ui_juanzhou', 'q_tanzhenzhen', 'q_tanzhenzhenbs', 'q_tanzhenzhenguang',
  'q_yaogongzhu', 'q_ruiqiao', 'q_yikefu', 'q_chewangzi', 'q_kecen', 'q_ningheng', 'q_tanggongzhu86', 'q_bianjiabs',
  'q_qiulie', 'cj_heibanca', 'cj_jinyuhei', 'q_qiuxuan', 'q_guilougongzhu', 'q_tiesangwu', 'q_kunwangzi', 'q_minaobs',
  'q_xingkou', 'q_kecenbs', 'zt_common', 'q_wuyaxiaoxiong', 'q_kecenhunsha', 'q_changongzhu', 'q_boxukuobs',
  'q_heidairong', 'q_heiyiren', 'q_zhuoyunbs', 'q_jingjiaowei', 'q_laojiaowei', 'q_niediankuibsx', 'q_duqiongqu',
  'q_zousongyi', '110100', '110300', '110700_l1', '110700_l2', '110800', '110200_l1', '110200_l2', '110400', '110600',
  '118000_l1', '118000_l2', '118200_l1', '118200_l2', '118100_l1', '118100_l2', '118300_l1', '118300_l2', '118400',
  'ui_lianzi', 'cartoon', 'cartoon1', 'cartoon2', 'ui_shuijinxie', 'cj_shalian', 'ui_caidan', 'q_puwanjun',
  'q_niediankuibs', 'q_bianjiabs2', 'st_tanzhenzhen', 'st_yaogongzhu', 'st_ruiqiao', 'st_yikefu', 'st_chewangzi',
  'st_kecen', 'st_ningheng', 'st_tanggongzhu', 'st_qiulie', 'st_bianjiabs', 'st_qiuxuan', 'st_tiesangwu',
  'st_kunwangzi', 'st_zousongyi', 'st_daironghei', 'yyk_tanzhenzhen', 'yyk_yaogongzhu', 'yyk_ruiqiao', 'yyk_yikefu',
  'yyk_chewangzi', 'yyk_kecen', 'yyk_ningheng', 'yyk_tanggongzhu', 'yyk_qiulie', 'yyk_bianjiabs', 'yyk_qiuxuan',
  'yyk_tiesangwu', 'yyk_kunwangzi', 'yyk_zousongyi', 'yyk_daironghei', 'q_daironghei', 'dangao', 'ui_hezi',
  'df_guilougongzhu', 'dangao1', 'mon_02', 'ceshinv', 'ceshishu', 'cj_mfmeiguihua', 'ui_cuowu', 'ui_zhenque', 'ui_shou',
  'cj_baoshijiaowei2', 'cj_baoshijiaowei1', 'cj_mogu', 'cj_motianlun', 'cj_zhizhen1', 'cj_guazhui', 'cj_qiuqian',
  'cj_yulian',
] as const;
