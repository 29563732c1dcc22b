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
    private const float FirstSize = 0.4f;
    private const float FlightSeconds = 0.3f;

    private static CollectedMushroom? _master;

    private readonly MushroomActivity _activity;
    private Texture _mushroomTexture = null!;
    private Texture _goldMushroomTexture = null!;

    private CollectedMushroom(MushroomActivity activity) : base(activity) => _activity = activity;

    public override object PrefabKey => UIKeys.CollectedMushroom;

    public override bool CanvasObject => true;

    /// <summary>Creates the master that clones are made of. It loads with the activity.</summary>
    public static void Initialize(MushroomActivity activity) => _master = new CollectedMushroom(activity);

    /// <summary>Makes a picture where a mushroom is seen.</summary>
    public static CollectedMushroom Spawn(Mushroom mushroom)
    {
        var icon = (CollectedMushroom)_master!.CloneInstantiate();
        icon.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(mushroom.Position), 0);
        icon.LocalScale = icon.OriginalScale * FirstSize;
        icon.SceneObject.Get<UiPicture>()!.Texture = mushroom is BoostMushroom ? icon._goldMushroomTexture : icon._mushroomTexture;
        return icon;
    }

    public IEnumerator Collect(Vector3 targetPos)
    {
        var from = Position;
        yield return AnimateFor(FlightSeconds, share =>
        {
            Position = Vector3.Lerp(from, targetPos, share);
            LocalScale = OriginalScale * float.Lerp(FirstSize, 1, share);
        });
        Delete();
    }

    protected override IEnumerator LoadInternal()
    {
        var plain = LoadAsync<Texture>(_activity.ActivityVariant.CollectedMushroomTexture);
        var gold = LoadAsync<Texture>(_activity.ActivityVariant.CollectedGoldMushroomTexture);
        yield return NewBarrier(plain, gold);
        _mushroomTexture = plain.Value;
        _goldMushroomTexture = gold.Value;
        yield return base.LoadInternal();
    }
}
