using System.Collections;
using System.Numerics;
using Client.Activities.MushroomCollector.Mushrooms;
using GameEngine;
using Tech.Engine;
using UIKeys = Client.Assets.Activities.MushroomCollector.UI;

namespace Client.Activities.MushroomCollector;

/// <summary>The picture of a mushroom that the child has picked, on its way to the score.</summary>
public sealed class CollectedMushroom(MushroomActivity activity) : Physical(activity)
{
    private const float FirstSize = 0.4f;
    private const float FlightSeconds = 0.3f;

    private Texture _mushroomTexture = null!;
    private Texture _goldMushroomTexture = null!;

    public override object PrefabKey => UIKeys.CollectedMushroom;

    public override bool CanvasObject => true;

    /// <summary>Makes a clone where a mushroom is seen.</summary>
    public CollectedMushroom Spawn(Mushroom mushroom)
    {
        var icon = (CollectedMushroom)CloneInstantiate();
        icon.LocalPosition = new Vector3(GameCanvas.WorldToCanvas(mushroom.Position), 0);
        icon.LocalScale = new Vector3(FirstSize);
        icon.SceneObject.Get<UiPicture>()!.Texture = mushroom is BoostMushroom ? _goldMushroomTexture : _mushroomTexture;
        return icon;
    }

    public IEnumerator Collect(Vector3 targetPos)
    {
        var from = Position;
        yield return this.NewGlide(FlightSeconds, share =>
        {
            Position = Vector3.Lerp(from, targetPos, share);
            LocalScale = new Vector3(float.Lerp(FirstSize, 1, share));
        });
        Delete();
    }

    protected override IEnumerator LoadInternal()
    {
        var plain = LoadAsync<Texture>(activity.ActivityVariant.CollectedMushroomTexture);
        var gold = LoadAsync<Texture>(activity.ActivityVariant.CollectedGoldMushroomTexture);
        yield return NewBarrier(plain, gold);
        _mushroomTexture = plain.Value;
        _goldMushroomTexture = gold.Value;
    }
}
