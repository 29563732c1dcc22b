using System.Collections.Generic;
using Client.Assets.Screens.AvatarCustomisation_;
using Client.CharacterCustomization;
using Client.GameData.Common;
using Client.Physicals;
using Tech.Engine;
using Tech.General;
using Moves = Client.Animations.World.Physicals.Actors.Player.StudentWardrobeAnimController.StudentWardrobeAnimControllerAnimations;

namespace Client.Screens.Fitting;

/// <summary>How the figure admires a part of itself that has just changed: one of some motions, and a sparkle.</summary>
internal sealed class Inspection(object effect, params List<Animation> motions)
{
    public const float FadeSeconds = 0.2f;

    private static readonly object HatEffect = Assets.Common.Effects.HatDisappearEffect;
    private static readonly List<Animation> HairMotions = [Moves.InspectHair1, Moves.InspectHair2, Moves.InspectHair3];

    public static Inspection Skin { get; } = new(Effects.InspectEffectSkin, Moves.InspectSkin1, Moves.InspectSkin2);

    public static Inspection Eyes { get; } = new(Effects.InspectEffectEyes, Moves.InspectEyes1, Moves.InspectEyes2);

    public static Inspection Hair { get; } = new(Effects.InspectEffectHair, HairMotions);

    public static void Initialize(Scope scope)
    {
        Effect.Initialize<Effects>(scope);
        Effect.Initialize(scope, HatEffect);
    }

    /// <returns>Null for taking something off.</returns>
    public static Inspection? Of(OutfitSlot slot, OutfitData? outfit) => outfit == null ? null : slot switch
    {
        OutfitSlot.Hair => Hair,
        OutfitSlot.Hat => new(HatEffect, OutfitData.ParseToStudentAnimations(outfit.Param2) is { Count: > 0 } own ? own : HairMotions),
        OutfitSlot.Top => new(Effects.InspectEffectShirt, Moves.InspectShirt1, Moves.InspectShirt2),
        OutfitSlot.Bottom => new(Effects.InspectEffectPants, Moves.InspectPants1, Moves.InspectPants2),
        OutfitSlot.Shoes => new(Effects.InspectEffectShoes, Moves.InspectShoes1, Moves.InspectShoes2),
        _ when outfit.Asset.Contains("Glasses") => new(Effects.InspectEffectGlasses, Moves.InspectGlasses1, Moves.InspectGlasses2),
        _ => new(Effects.InspectEffectWatch, Moves.InspectWatch1, Moves.InspectWatch2),
    };

    public void Play(Player player, Scope scope)
    {
        player.PlayAnimation(Rand.RandomItem(motions), crossfadeDuration: FadeSeconds);
        var place = effect == HatEffect ? player.Layout.SkinHat01JntSceneObject.Transform.Position : player.Position;
        Effect.Spawn(scope, effect, place, player.Rotation, deleteWhenFinished: true);
    }
}
