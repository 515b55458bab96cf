/*
 * Builds the shop as one scrolling list of sections, each with a group script that holds the
 * scripts of its products. Build calls one method per section, and each adds its node to the list
 * as it runs, so the order of the calls is the order on screen. Section makes the ribbon and the
 * shelf they have in common; the local functions Draw, Box and Heap make one product tile and
 * return its script. Tiles too land on the shelf in the order they are made. Goods data is read
 * during building and must be loaded by then.
 */
using static Driftward.Game.GameDataKeys;
using AdType = Driftward.Game.ADvertiseSystem_Manager.AdType;
using ConfirmType = Driftward.Game.UI_ConfirmPopUp_Manager.ConfirmType;
using MineGrade = Driftward.Game.UI_ShopElem_DiaMineElem_Script.MineGrade;

namespace Driftward.Content;

/// <summary>The shop's tab: its sections from the top down.</summary>
public static class ShopScreen
{
    /// <summary>
    /// HeadHeight is the room above a shelf for the ribbon and what stands under it: a note ends at
    /// 184, the rates button at 180, a countdown at 176.
    /// </summary>
    private const float Width = 1000, HeadHeight = 192, Gap = 20;

    /// <summary>
    /// Sizes that fill a row exactly with the gaps: two of 490 and one gap, or three of 320 and two
    /// gaps, both make 1000.
    /// </summary>
    private static readonly Vector2 Half = new((Width - Gap) / 2, 440), Third = new((Width - 2 * Gap) / 3, 480);

    public static UI_Shop_Manager Build(Node parent)
    {
        var page = Kit.Screen(parent, "Shop", Color.Hex(0x5B49A8), Color.Hex(0x2E2459));
        // The list stops below the lobby's top bar and 152 above the bottom. The lintel is made
        // after it and as tall as the bar, so the strip behind the bar has its own colour.
        var scroll = Kit.ScrollList(Kit.Layer(page.Body, "shelves").Stretched(0, LobbyScreens.TopBarHeight, 0, 152), gap: 48, padding: 40);
        var list = scroll.Content;
        var lintel = Kit.Wash(page.Group, Color.Hex(0x43357F)).TopBand(LobbyScreens.TopBarHeight).Node;
        Kit.Wash(lintel, Palette.Ink).BottomBand(6, -6);
        // The calls in the array both build the sections and fix their places, so moving an entry
        // moves the section on screen and its index in the script's array.
        return page.Root.Add(new UI_Shop_Manager
        {
            groupObj = page.Group, scrollRect = scroll,
            // The tutorial points at the hero draws, so they must be in view without scrolling.
            shopGroupClassArr = [Bundle(list), HeroDraws(list), WeaponDraws(list), Supplies(list), Mines(list), Diamonds(list)],
        });
    }

    private static UI_ShopGroup_Package_Script Bundle(Node list)
    {
        var section = new Section(list, "Bundle", Localize_UIShopTitlePackage, Tone.Red, PackageCard.Size);
        var card = new PackageCard(section.Shelf, "BuyBundle");
        // The countdown is made in the initialiser, which also adds it to the section. The payment
        // script sits on the buy button, while the product's script belongs to the card and refers
        // to it.
        return section.Node.Add(new UI_ShopGroup_Package_Script
        {
            titleClass = section.Title, expireTimeClass = section.Countdown(Localize_UIShopNewPackageIn),
            packageElemClass = card.Sells(new UI_ShopElem_Package_Script
            {
                currencyTypeClass = card.Buy.ForCash(), targetClassData = card.Buy.Focus, bgImg = card.Banner, titleTmp = card.Title,
                valuationTmp = card.Value, discountTmp = card.Discount, originalPriceTmp = card.FullPrice, elemGroupTrf = card.Contents,
            }),
        });
    }

    private static UI_ShopGroup_HeroGatcha_Script HeroDraws(Node list)
    {
        var section = new Section(list, "HeroDraws", Localize_UIShopTitleHero, Tone.Purple, Half);
        var group = section.Node.Add(new UI_ShopGroup_HeroGatcha_Script
        {
            titleClass = section.Title, epicFixedTmp = section.Note(),
            shopElemClassArr =
            [
                Draw("RecruitOne", Goods_Goods_Shop_Gacha1, "shop/hero-draw-1", Palette.Blue, ConfirmType.HeroGatcha_1),
                Draw("RecruitTen", Goods_Goods_Shop_Gacha2, "shop/hero-draw-10", Palette.Purple, ConfirmType.HeroGatcha_10),
            ],
        });
        // The button can be wired only now, because its handler is a method of the group made
        // above.
        section.RatesButton("HeroRates").Clicked += group.CallBtn_ShowPer_Func;
        return group;

        UI_ShopElem_Dia_Script Draw(string name, string goodsKey, string art, Color color, ConfirmType confirm)
        {
            var tile = new ProductTile(section.Shelf, name, Half, art, color).Sparkling();
            // The payment is built first, as an argument, and SellsByName then returns the
            // product's script with that payment in it. The goods key and the confirm type must
            // name the same draw, as nothing here checks that they match.
            return tile.SellsByName(goodsKey, tile.ForDiamonds(confirm, iconScale: 1));
        }
    }

    private static UI_ShopGroup_EquipGacha_Script WeaponDraws(Node list)
    {
        var section = new Section(list, "WeaponDraws", Localize_UIShopTitleEquip, Tone.Blue, Half);
        var free = new ProductTile(section.Shelf, "FreeChest", Half, "shop/equipment-draw-1", Palette.Green);
        // Two different enums called AdType meet here: the payment takes the advertising system's,
        // through the alias at the top, and the product takes the one nested in its own script.
        // Both have to mean the equipment draw.
        var freeDraw = free.Sells(new UI_ShopElem_AD_Script
        {
            goodsKey = Goods_Goods_Shop_EquipGachaAD, currencyTypeClass = free.ForAdvertisement(AdType.ShopEquipGacha),
            targetClassData = free.Focus, adType = UI_ShopElem_AD_Script.AdType.EquipGacha, titleTmp = free.Title,
            remainCountTmp = free.Footnote(), remainDoneResult = new UI_ShopElem_AD_Script.ObjDeactive(),
        });
        // The free chest's tile is already on the shelf, so it comes before these two.
        UI_ShopElem_EquipGacha_Script[] paidDraws =
        [
            Draw("OpenOne", Goods_Goods_Shop_EquipGacha1, "shop/equipment-draw-1", Palette.Blue),
            Draw("OpenTen", Goods_Goods_Shop_EquipGacha2, "shop/equipment-draw-10", Palette.Fire),
        ];

        // As tall as one row of products and set at the bottom, the cover hides the 440 of the
        // shelf and leaves the title, note and key counter in view. Its pointer target takes the
        // clicks that would otherwise reach the tiles beneath.
        var cover = Kit.Rounded(section.Node, Palette.Dim, Width, Half.Y).Bottom(0).Named("WeaponsLocked").Node;
        cover.Add(new PointerTarget());
        Kit.Icon(cover, "icons/symbols/lock", 152).At(0, 56);

        // The key counter stands in the head, from 120 to 176, and so stays above the cover, which
        // starts at 192.
        var group = section.Node.Add(new UI_ShopGroup_EquipGacha_Script
        {
            titleClass = section.Title, epicFixedTmp = section.Note(), adElemClass = freeDraw, itemElemClassArr = paidDraws,
            haveKeyTmp = Kit.Counter(section.Node, "icons/items/key-equip-box", 152, 56).TopLeft(16, 120).Value,
            lockGroupObj = cover, lockTmp = Kit.Text(cover, 44, 880, 112).At(0, -96),
        });
        section.RatesButton("WeaponRates").Clicked += group.CallBtn_PopUpPer_Func;
        return group;

        UI_ShopElem_EquipGacha_Script Draw(string name, string goodsKey, string art, Color color)
        {
            var tile = new ProductTile(section.Shelf, name, Half, art, color);
            return tile.Sells(new UI_ShopElem_EquipGacha_Script
            {
                goodsKey = goodsKey, currencyTypeClass = tile.ForKeys(), targetClassData = tile.Focus, titleTmp = tile.Title,
            });
        }
    }

    private static UI_ShopGroup_Daily_Script Supplies(Node list)
    {
        var section = new Section(list, "Supplies", Localize_UIShopTitleDaily, Tone.Green, Third);
        return section.Node.Add(new UI_ShopGroup_Daily_Script
        {
            titleClass = section.Title, expireTimeClass = section.Countdown(Localize_UIShopRestockIn),
            dailyElemClassArr =
            [
                Box(0, Goods_Goods_Shop_GoldBox1, ConfirmType.GoldBox_2),
                Box(1, Goods_Goods_Shop_GoldBox2, ConfirmType.GoldBox_6),
                Box(2, Goods_Goods_Shop_GoldBox3, ConfirmType.GoldBox_24),
            ],
        });

        // The slot, from 0, becomes the script's elemID, while the node's name counts from 1. The
        // key supplies both the name on the tile and the goods that are sold, so the two cannot
        // drift apart.
        UI_ShopElem_Daily_Script Box(int slot, string goodsKey, ConfirmType confirm)
        {
            var tile = new ProductTile(section.Shelf, $"Supply{slot + 1}", Third, null, Palette.Yellow);
            var icon = tile.Picture.AddChild(ItemIcons.TimeBox()).At(0, -10);
            tile.Title.Saying(ShopKit.Goods(goodsKey).nameKey);
            var buy = tile.Caption(34);
            var payment = tile.ForDiamonds(confirm, iconScale: 2);
            // Made after the caption and the payment button, so that the cover can lie over both
            // when the box is sold out.
            var (cover, soldOut) = tile.SoldOutCover();
            return tile.Sells(new UI_ShopElem_Daily_Script
            {
                elemID = slot, goodsKey = goodsKey, currencyTypeClass = payment, targetClassData = tile.Focus, buyTmp = buy,
                timeBoxClass = icon.Get<UI_ItemElem_TimeBox_Script>()!, soldOutObjArr = [cover], soldOutTmp = soldOut,
            });
        }
    }

    private static UI_ShopGroup_DiaMine_Script Mines(Node list)
    {
        var section = new Section(list, "Mines", Localize_UIShopTitleMine, Tone.Purple, MineCard.Size, rows: 2);
        // The note under the ribbon carries the mines' terms; it is handed over as a pair of text
        // key and label instead of being filled in here.
        return section.Node.Add(new UI_ShopGroup_DiaMine_Script
        {
            titleClass = section.Title, descLczData = new(Localize_UIShopMineTerm, section.Note()),
            diaMineElemArr =
            [
                MineCard.Build(section.Shelf, MineGrade.Normal, Goods_Goods_Shop_DiaMineNormal, banner: "blue"),
                MineCard.Build(section.Shelf, MineGrade.Premium, Goods_Goods_Shop_DiaMinePremium, banner: "gold"),
            ],
        });
    }

    private static UI_ShopGroup_Dia_Script Diamonds(Node list)
    {
        // Six tiles, the free one and five heaps, fill two rows of three. The head is only 136
        // high because this section has neither a note nor a countdown.
        var section = new Section(list, "Diamonds", Localize_UIShopTitleDia, Tone.Blue, Third, rows: 2, headHeight: 136);
        var free =
            new ProductTile(section.Shelf, "FreeDiamonds", Third, "shop/diamond-1", Palette.Green).ShowingAmount(Goods_Goods_Shop_Dia1);
        var payment = free.ForAdvertisement(AdType.ShopDia);
        var remaining = free.Footnote();
        var (cover, soldOut) = free.SoldOutCover();
        // The position in this list gives the size: the first key, at index 0, becomes size 2 and
        // uses the picture shop/diamond-2, since the free tile already has number 1. A further key
        // needs a picture with the next number, and a third row.
        string[] heaps =
            [Goods_Goods_Shop_Dia2, Goods_Goods_Shop_Dia3, Goods_Goods_Shop_Dia4, Goods_Goods_Shop_Dia5, Goods_Goods_Shop_Dia6];
        return section.Node.Add(new UI_ShopGroup_Dia_Script
        {
            titleClass = section.Title,
            diaElemClassArr =
            [
                free.Sells(new UI_ShopElem_Dia_AD_Script
                {
                    goodsKey = Goods_Goods_Shop_Dia1, currencyTypeClass = payment, targetClassData = free.Focus, titleTmp = free.Title,
                    remainCountTmp = remaining, soldOutObj = cover, soldOutTmp = soldOut,
                }),
                .. heaps.Select((goodsKey, i) => Heap(goodsKey, size: i + 2)),
            ],
        });

        UI_ShopElem_Dia_Script Heap(string goodsKey, int size)
        {
            var tile =
                new ProductTile(section.Shelf, $"Diamonds{size}", Third, $"shop/diamond-{size}", Palette.Blue).ShowingAmount(goodsKey);
            var heap = tile.SellsByName(goodsKey, tile.ForCash());
            // The bonus badge is set afterwards, on the script that SellsByName returns.
            heap.additionalRewardClass = tile.BonusBadge();
            return heap;
        }
    }

    /// <summary>A ribbon and a line for a note, over a shelf of products of one size.</summary>
    private sealed class Section
    {
        /// <summary>
        /// Node must be set first, because the title and the shelf are attached to it.
        /// </summary>
        public Section(Node list, string name, string titleKey, Tone tone, Vector2 product, int rows = 1, float headHeight = HeadHeight)
        {
            // Each row brings a gap and the last one is taken off again: two rows of 480 give 2 *
            // 500 - 20 = 980, and with a head of 136 the section is 1116 high.
            float height = rows * (product.Y + Gap) - Gap;
            Node = Kit.Box(list, name, Width, headHeight + height);
            Title = Node.Add(new UI_ShopGroup_CP_Title_Script { titleLczKey = titleKey, titleTmp = Kit.Ribbon(Node, tone, 720, -8) });
            // The products and gaps add up to exactly 1000, so the extra unit gives the grid some
            // slack and the last column does not hang on an exact comparison.
            Shelf = Kit.Grid(Node, Width + 1, height, product, Gap).Bottom(0);
        }

        public Node Node { get; }

        public Node Shelf { get; }

        public UI_ShopGroup_CP_Title_Script Title { get; }

        /// <summary>
        /// Each call adds another label, so call it once and keep the result. It takes the same
        /// strip as Countdown, so a section can have one or the other.
        /// </summary>
        public Label Note() => Kit.Text(Node, 34, 660, 72).Top(112);

        public KitButton RatesButton(string name) => Kit.IconButton(Node, name, "icons/symbols/info", Tone.Blue, 88).TopRight(8, 92);

        /// <summary>
        /// Adds the script to the section's own node and returns it; the clock sits in the strip
        /// that Note would use.
        /// </summary>
        public UI_ShopGroup_CP_ExpireTime_Script Countdown(string prefixKey) => Node.Add(
            new UI_ShopGroup_CP_ExpireTime_Script { prefixLczKey = prefixKey, expireTimeTmp = ShopKit.Timer(Node, 560).Top(124).Value });
    }
}
