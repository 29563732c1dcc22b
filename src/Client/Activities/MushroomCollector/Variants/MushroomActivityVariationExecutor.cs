using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Client.Activities.MushroomCollector.Tutorials;
using Client.Areas;
using Client.Entities.ActivityLauncher;
using Client.Physicals.Characters;
using Client.Stories;
using Outfits = Client.Assets.World.Physicals.Actors_.Squirrel_.Textures;

namespace Client.Activities.MushroomCollector.Variants;

/// <summary>Chooses the place of the mushroom game, and gives the squirrel the outfit that goes with it.</summary>
public sealed class MushroomActivityVariationExecutor : ActivityVariationExecutor
{
    public static bool TryGetSquirrelFromCurrentArea([NotNullWhen(true)] out Squirrel? squirrel)
    {
        squirrel = AreaManager.Instance?.Current?.NPCManager.Get(ActorNames.Squirrel)?.Actor as Squirrel;
        return squirrel is { IsInstatiated: true };
    }

    public override Dictionary<AreaNames, CustomAreaDetail> GetAreaCollection() => MushroomActivityAreaCollection.Make();

    /// <summary>Chooses the place with mushrooms until the game has been explained, because the tutor speaks of them.</summary>
    protected override AreaNames SelectAreaNameByCustomLogic() =>
        MonkeyIntroducesMushroomListenUnderstandWord.IsEligible ? AreaNames.Mushroom_World : AreaNames.Undefined;

    protected override IEnumerator UpdateNPCOutfit(object? textureAssetKey)
    {
        // The squirrel owns the routine, because it may be deleted with its area while the texture loads.
        if (textureAssetKey != null && TryGetSquirrelFromCurrentArea(out var squirrel))
            yield return squirrel.NewCoroutine(() => squirrel.LoadAndSetTexture(textureAssetKey));
    }

    protected override IEnumerator RevertNPCOutfit() => UpdateNPCOutfit(Outfits.SquirrelTex);
}
