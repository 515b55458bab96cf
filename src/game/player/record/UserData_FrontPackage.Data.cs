/*
 * Packs an item or a hero into two texts, a kind tag and its JSON, so that one saved field can
 * hold either. The Generate_Func overloads write the pair, and the TryGet methods read it back
 * through TryRead, which compares the tag before it reads the text.
 */
using BaseHeroData = Driftward.Game.DataBase_Manager.Hero.BaseHeroData;
using BaseItemData = Driftward.Game.DataBase_Manager.Item.BaseItemData;

namespace Driftward.Game;

public sealed partial class UserData_FrontPackage
{
    /// <summary>An offer's item or hero as a nested JSON text; <see cref="key"/> says which, and is unset when there is neither.</summary>
    public struct Data
    {
        /// <summary>
        /// Both tags are written into saves; changing one would make older offers of that kind read
        /// as empty.
        /// </summary>
        private const string ItemKey = "ItemType";
        private const string HeroKey = "HeroType";

        public string? key;
        public string? value;

        public readonly string? GetKey => key;

        public static Data Generate_Func(BaseItemData baseItemData) => new() { key = ItemKey, value = RecordJson.Write(baseItemData) };

        public static Data Generate_Func(BaseHeroData baseHeroData) => new() { key = HeroKey, value = RecordJson.Write(baseHeroData) };

        public readonly bool TryGetBaseItemData_Func(out BaseItemData baseItemData) => TryRead(ItemKey, out baseItemData);

        public readonly bool TryGetBaseHeroData_Func(out BaseHeroData baseHeroData) => TryRead(HeroKey, out baseHeroData);

        private readonly bool TryRead<T>(string kind, out T content) where T : struct
        {
            // The result tells only whether the tag matched, not whether the text held usable
            // content.
            content = key == kind ? RecordJson.Read(value ?? "", default(T)) : default;
            return key == kind;
        }
    }
}
