import { ColorEditor } from '../../kit/propEditors/ColorEditor';
import type { EditorRow } from '../../kit/propEditors/PropEditorGroup';
import { SliderEditor } from '../../kit/propEditors/SliderEditor';
import { TabEditor } from '../../kit/propEditors/TabEditor';

/**
 * The settings of a toon material, from top to bottom. The tabs are its render modes, starting with 0. The outline
 * settings are only stored: the toon material draws no outline.
 */
export const MATERIAL_ROWS: readonly EditorRow[] = [
  [ColorEditor, '漫反射颜色', 'albedoColor'],
  [SliderEditor, '漫反射亮度', 'albedoIdentity'],
  [SliderEditor, '阴影范围', 'shadowRange'],
  [SliderEditor, '阴影强度', 'shadowIntensity'],
  [ColorEditor, '阴影颜色', 'shadowColor'],
  [SliderEditor, '阴影边界', 'shadowBoundary'],
  [SliderEditor, '高亮范围', 'specularRange'],
  [SliderEditor, '高亮强度', 'specularIntensity'],
  [ColorEditor, '高亮颜色', 'specularColor'],
  [SliderEditor, '轮廓宽度', 'outlineWidth'],
  [SliderEditor, '轮廓强度', 'outlineLightness'],
  [ColorEditor, '轮廓颜色', 'outlineColor'],
  [SliderEditor, '重影范围', 'secondShadowRange'],
  [SliderEditor, '重影强度', 'secondShadowIntensity'],
  [ColorEditor, '重影颜色', 'secondShadowColor'],
  [SliderEditor, '重影边界', 'secondShadowBoundary'],
  [SliderEditor, '边缘高光范围', 'EdgeHightRange'],
  [SliderEditor, '边缘高光强度', 'EdgeHightIntensity'],
  [ColorEditor, '边缘高光颜色', 'EdgeHightColor'],
  [SliderEditor, '边缘高光边界', 'EdgeHightBoundary'],
  [SliderEditor, 'alphaTestValue', 'alphaTestValue'],
  [TabEditor, '', 'renderMode', ['不透', '不透双面', '裁剪单面', '裁剪双面', '半透', '半透双面']],
];
