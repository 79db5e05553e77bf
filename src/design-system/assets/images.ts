import ko1 from './images/ko/solvane_combination_poll_onboarding_1.png';
import en1 from './images/en/solvane_combination_poll_onboarding_1.png';
import ja1 from './images/ja/solvane_combination_poll_onboarding_1.png';
import zhCn1 from './images/zh-cn/solvane_combination_poll_onboarding_1.png';
import zhTw1 from './images/zh-tw/solvane_combination_poll_onboarding_1.png';
import ko2 from './images/ko/solvane_combination_poll_onboarding_2.png';
import en2 from './images/en/solvane_combination_poll_onboarding_2.png';
import ja2 from './images/ja/solvane_combination_poll_onboarding_2.png';
import zhCn2 from './images/zh-cn/solvane_combination_poll_onboarding_2.png';
import zhTw2 from './images/zh-tw/solvane_combination_poll_onboarding_2.png';
import ko3 from './images/ko/solvane_combination_poll_onboarding_3.png';
import en3 from './images/en/solvane_combination_poll_onboarding_3.png';
import ja3 from './images/ja/solvane_combination_poll_onboarding_3.png';
import zhCn3 from './images/zh-cn/solvane_combination_poll_onboarding_3.png';
import zhTw3 from './images/zh-tw/solvane_combination_poll_onboarding_3.png';
import ko4 from './images/ko/solvane_combination_poll_onboarding_4.png';
import en4 from './images/en/solvane_combination_poll_onboarding_4.png';
import ja4 from './images/ja/solvane_combination_poll_onboarding_4.png';
import zhCn4 from './images/zh-cn/solvane_combination_poll_onboarding_4.png';
import zhTw4 from './images/zh-tw/solvane_combination_poll_onboarding_4.png';

export { default as IMAGE_EMPTY_VOSSEL } from './images/image_empty_vossel.png';
export { default as IMAGE_VOSSEL_PLACEHOLDER } from './images/img_vossel_placeholder.png';
export { default as IMAGE_WARNING } from './images/warning.png';
export { default as IMAGE_MINT_GUIDE_QR_ONBOARDING } from './images/QR_Onboarding.png';
export { default as IMAGE_MINT_MAIN_QR_EDGE } from './images/QR_Edge.png';
export { default as IMAGE_SOLVANE_CLOSED_VOTE } from './images/solvane_closed_vote.png';
export { default as IMAGE_MY_VOTING_RECORD_PLACEHOLDER } from './images/img_my_voting_record_placeholder.png';
export { default as IMAGE_MY_VOTING_RECORD_PLACEHOLDER_KO } from './images/img_my_voting_record_placeholder_ko.png';
export { default as IMAGE_ETIQUETTESHOT_CAMERA_SHUTTER } from './images/etiquetteshot_camera_shutter.png';
export { default as IMAGE_ETIQUETTESHOT_SLEEVE } from './images/etiquetteshot_sleeve.png';
export { default as IMAGE_BADGE_PLACEHOLDER } from './images/image_badge_placeholder.png';
export { default as IMAGE_PROOFSHOT_PLACEHOLDER } from './images/image_proofshot_placeholder.png';
export { default as IMAGE_OPTIN_SOLVANE } from './images/img_optin_solvane.png';
export { default as IMAGE_MIMORA_POSTING_FAB } from './images/img_mimora_posting_fab.png';
export { default as IMAGE_MIMORA_EMPTY } from './images/img_mimora_empty.png';
export { default as IMAGE_MIMORA_COLLECTION_EMPTY } from './images/img_mimora_collection_empty.png';
export { default as IMAGE_EMPTY_CLAIM_VOSSEL } from './images/img_empty_claim_vossel.png';
export { default as IMAGE_CLAIM_DONE } from './images/manual_claim_done.png';
export { default as IMAGE_MELODEX_EMPTY } from './images/img_melodex_empty.png';
export { default as MELODEX_BANNER } from './images/melodex_banner.png';
export { default as MELODEX_LAYER1 } from './images/melodex_layer1.png';
export { default as MELODEX_LAYER3 } from './images/melodex_layer3.png';
export { default as IMAGE_SOLVANE_DONE_CHECK } from './images/solvane_done_purple_check.png';
export { default as IMAGE_ONGOING_SOLVANE_PLACEHOLDER } from './images/img_ongoing_solvane_placeholder.png';
export { default as IMAGE_ATTENDANCE_CALENDAR } from './images/image_attendance_calendar.png';
export { default as IMAGE_FIRST_PURCHASE } from './images/image_first_purchase.png';
export { default as IMAGE_CHANNEL_CONNECT } from './images/image_channel_connect.png';
export { default as IMAGE_SNS_CHALLENGE } from './images/image_sns_challenge.png';
export { default as IMAGE_VUNO_BUBBLE } from './images/vuno_bubble.png';
export { default as IMAGE_ETIQUETTESHOT_FAB } from './images/etiquetteshot_fab.png';
export { default as IMAGE_MIMORA_POSTING_FAB_PRESSED } from './images/img_mimora_posting_fab_pressed.png';
export { default as IMAGE_SHOP_BUTTON_BACKGROUND } from './images/image_shop_button_background.png';
export { default as IMAGE_POINT_COIN } from './images/image_point_coin.png';
export { default as IMAGE_GRID_TEXT } from './images/image_grid_text.png';
export { default as IMAGE_GRID_REWARD_GRADIENT_BG } from './images/image_grid_reward_gradient_bg.png';
export { default as IMAGE_SPIN_RESULT_BLUR } from './images/image_spin_result_blur.png';
export { default as IMAGE_SPIN_CARD } from './images/image_spin_card.png';
export { default as IMAGE_SPIN_CARD_FAILED } from './images/image_spin_card_failed.png';
export { default as IMAGE_SPIN_TICKET } from './images/image_spin_ticket.png';
export { default as IMAGE_SPIN_ONBOARDING_A } from './images/image_spin_onboarding_A.png';
export { default as IMAGE_SPIN_ONBOARDING_B } from './images/image_spin_onboarding_B.png';
export { default as IMAGE_UNIT_GRID_SLOT_EFFECT } from './images/image_unit_grid_slot_effect.png';
export { default as IMAGE_UNIT_GRID_ONBOARDING } from './images/image_unit_grid_onboarding.png';
export { default as IMAGE_ATTENDANCE_GRID_ONBOARDING } from './images/image_attendance_grid_onboarding.png';
export { default as IMAGE_LIVE_SESSION_FALLBACK } from './images/image_live_session_fallback.png';
export { default as IMAGE_LIVE_SESSION_FALLBACK_BACKGROUND } from './images/image_live_session_fallback_background.png';
export { default as IMAGE_LIVE_MEMBERSHIP_HEADER } from './images/image_live_membership_header.png';
export { default as IMAGE_LIVE_MEMBERSHIP_PROMOTION_BG } from './images/image_live_membership_promotion_bg.png';
export { default as IMAGE_LIVE_MEMBERSHIP_PROMOTION_CARD } from './images/image_live_membership_promotion_card.png';
export { default as IMAGE_LIVE_MEMBERSHIP_PROMOTION_SALE } from './images/image_live_membership_promotion_sale.png';
export { default as IMAGE_LIVE_MEMBERSHIP_FIRST_PURCHASE_PACKAGE_DIALOG } from './images/image_live_membership_first_purchase_package_dialog.png';

export const IMAGE_COMBINATION_POLL_ONBOARDING_1 = {
  ko: ko1,
  en: en1,
  ja: ja1,
  'zh-cn': zhCn1,
  'zh-tw': zhTw1,
};
export const IMAGE_COMBINATION_POLL_ONBOARDING_2 = {
  ko: ko2,
  en: en2,
  ja: ja2,
  'zh-cn': zhCn2,
  'zh-tw': zhTw2,
};
export const IMAGE_COMBINATION_POLL_ONBOARDING_3 = {
  ko: ko3,
  en: en3,
  ja: ja3,
  'zh-cn': zhCn3,
  'zh-tw': zhTw3,
};
export const IMAGE_COMBINATION_POLL_ONBOARDING_4 = {
  ko: ko4,
  en: en4,
  ja: ja4,
  'zh-cn': zhCn4,
  'zh-tw': zhTw4,
};
export { default as IMAGE_CHANNEL_CONNECT_PINK } from './images/image_channel_connect_pink.png';
export { default as IMAGE_PINK_RADIAL_GRADIENT } from './images/image_pink_radial_gradient.png';
export { default as IMAGE_WATERMARK } from './images/image_watermark.png';
