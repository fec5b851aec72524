/** Dresses. */
import { sewnPart } from './designs';

export const dressParts = [
  sewnPart('12001', '花瓣公主裙', 'petals', 'pink', [1, 'sweet', 'cute']),
  sewnPart('12002', '薄荷花瓣裙', 'petals', 'mint', [2, 'fresh', 'sweet'], ['1001', 1500]),
  sewnPart('12003', 'x', 'gown', 'lilac', [1, 'sweet', 'cute']),
  sewnPart('12004', 'x', 'sailor', 'sky', [1, 'sweet', 'cute']),
  sewnPart('12005', 'x', 'tutu', 'pink', [1, 'sweet', 'cute']),
  sewnPart('12006', 'x', 'mermaid', 'mint', [1, 'sweet', 'cute']),
  sewnPart('12007', 'x', 'hanfu', 'rose', [1, 'sweet', 'cute']),
  sewnPart('12008', 'x', 'qipao', 'rose', [1, 'sweet', 'cute']),
  sewnPart('12009', 'x', 'pinafore', 'sky', [1, 'sweet', 'cute']),
  sewnPart('12010', 'x', 'coat', 'rose', [1, 'sweet', 'cute']),
  sewnPart('12011', 'x', 'starlight', 'night', [1, 'sweet', 'cute']),
  sewnPart('12012', 'x', 'candy', 'pink', [1, 'sweet', 'cute']),
  sewnPart('12013', 'x', 'lace', 'lilac', [1, 'sweet', 'cute']),
  sewnPart('12014', 'x', 'jacket', 'lilac', [1, 'sweet', 'cute']),
  sewnPart('12015', 'x', 'robe', 'pink', [1, 'sweet', 'cute']),
];
