/*
 * Flies a small icon over the canvas from a picked mushroom to a target. Initialize builds the
 * master, whose LoadInternal must have fetched both textures before Spawn can give an icon its
 * picture. Spawn clones the master for one mushroom, and Collect then runs on that clone and
 * deletes it on arrival.
 */
using System.Collections;
using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using GameEngine;
using Tech.Engine;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector;

/// <summary>The picture of a mushroom that the child has picked, on its way to the score.</summary>
public sealed class CollectedMushroom : Physical
{
    private const float StartScale = 0.4f;
    private const float FlightSeconds = 0.3f;

    private readonly MushroomActivity _activity;
    private Texture _mushroomTexture = null!;
    private Texture _goldMushroomTexture = null!;

    private CollectedMushroom(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => UIKeys.CollectedMushroom;

    public override bool CanvasObject => true;

    /// <summary>Creates the master, which loads with the activity.</summary>
    public static void Initialize(MushroomActivity activity) => _ = new CollectedMushroom(activity);

    /// <summary>Creates the picture at the place of a mushroom on the screen.</summary>
    public static CollectedMushroom Spawn(Mushroom mushroom)
    {
        var icon = mushroom.Scope.CloneMaster<CollectedMushroom>();
        icon.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(mushroom.Position), 0);
        icon.LocalScale = icon.OriginalScale * StartScale;
        icon.SceneObject.Get<UiPicture>()!.Texture = mushroom is BoostMushroom ? icon._goldMushroomTexture : icon._mushroomTexture;
        return icon;
    }

    public IEnumerator Collect(Vector3 targetPos)
    {
        // Kept from before the flight, because each step overwrites Position and the interpolation
        // needs a fixed start.
        var from = Position;
        yield return AnimateFor(FlightSeconds, progress =>
        {
            Position = Vector3.Lerp(from, targetPos, progress);
            // Continues from the scale set in Spawn: 0.4 of the original size at progress 0, 0.7
            // at 0.5 and full size at 1.
            LocalScale = OriginalScale * float.Lerp(StartScale, 1, progress);
        });
        Delete();
    }

    protected override IEnumerator LoadInternal()
    {
        var plain = LoadAsync<Texture>(_activity.ActivityVariant.CollectedMushroomTexture);
        var gold = LoadAsync<Texture>(_activity.ActivityVariant.CollectedGoldMushroomTexture);
        // Both loads have been requested by now, so neither waits for the other, and Value is read
        // only once both are done.
        yield return NewBarrier(plain, gold);
        _mushroomTexture = plain.Value;
        _goldMushroomTexture = gold.Value;
        yield return base.LoadInternal();
    }
}
