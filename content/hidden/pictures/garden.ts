import { cottageGarden } from '../../houses/scenery';
import { hidden, PICTURE } from '../hidden';
import { thing } from '../placed';

export default hidden({
  backdrop: () => cottageGarden(PICTURE.width, PICTURE.height, 590),
  things: {
    butterfly: thing('butterfly', [-40, -226], { size: 1.1, turn: -12 }),
    tree: thing('appleTree', [-190, 66], { theme: 'meadow', size: 1.35 }),
    arch: thing('flowerArch', [40, 50], { size: 1.12 }),
    hive: thing('beehive', [214, 60], { theme: 'sun' }),
    bee: thing('bee', [150, -96], { size: 1.1 }),
    bunny: thing('bunny', [40, 44], { theme: 'sea' }),
    mushroomByTree: thing('mushroom', [-118, 94], { size: 0.78 }),
    kennel: thing('kennel', [-192, 262], { theme: 'berry', size: 0.95 }),
    puppy: thing('puppy', [-112, 282], { theme: 'sun', size: 0.95 }),
    pot: thing('plant', [132, 196], { size: 0.95 }),
    ladybirdOnPot: thing('ladybird', [134, 130], { size: 1.3 }),
    mailbox: thing('owlMailbox', [244, 232], { theme: 'sun' }),
    snail: thing('snail', [20, 192], { size: 1.2 }),
    can: thing('wateringCan', [36, 314], { theme: 'sea', size: 1.05 }),
    seedling: thing('seedling', [136, 328], { size: 0.95 }),
    mushroomByPath: thing('mushroom', [232, 340], { theme: 'moon', size: 0.78 }),
    carrot: thing('carrot', [-36, 384], { size: 1.1 }),
    mushroomByKennel: thing('mushroom', [-234, 376], { theme: 'sun', size: 0.78 }),
    ladybirdInGrass: thing('ladybird', [76, 388], { size: 1.3, turn: 20 }),
    basket: thing('flowerBasket', [-126, 390], { size: 0.75 }),
    bloom: thing('bloom', [-330, 260], { theme: 'peach', size: 1.2 }),
    pinwheel: thing('pinwheel', [337, 320], { size: 0.72 }),
    flower: thing('bloom', [338, 480], { theme: 'moon', size: 1.2 }),
    frog: thing('frog', [180, 494]),
    melon: thing('watermelon', [-150, 496], { size: 0.9 }),
    corn: thing('corn', [200, 612], { size: 1.1 }),
    rose: thing('rose', [-250, 500], { size: 1.2 }),
    well: thing('fountain', [-337, 490], { theme: 'sea', size: 0.55 }),
  },
  questions: [
    ['谁背着自己的小房子散步？', 'house', 'snail'],
    ['两只瓢虫躲在哪里？', 'lady-beetle', 'ladybirdOnPot', 'ladybirdInGrass'],
    ['小苗口渴了，该用什么浇水呢？', 'droplet', 'can'],
    ['雨后长出了三朵小蘑菇，找找看！', 'mushroom', 'mushroomByTree', 'mushroomByPath', 'mushroomByKennel'],
  ],
});
