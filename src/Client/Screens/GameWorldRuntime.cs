using System.Collections;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The runtime of the World edition. So far the world is a plaza on which somebody waves.</summary>
public sealed class GameWorldRuntime : Screen, IApplicationRuntime
{
    public GameWorldRuntime() => RuntimeInstance.SetRuntime(this);

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    public void InstantiatePhysicals() => AddSceneObject(FirstPicture.Build());

    public IEnumerator Destroy(bool logout)
    {
        RuntimeInstance.Runtime?.DestroyAll(destroyTransients: true);
        yield break;
    }

    protected override void CreatePhysicals()
    {
    }
}
