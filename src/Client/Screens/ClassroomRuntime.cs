using System.Collections;
using Client.Physicals;
using Tech.Engine;
using Tech.Flow;

namespace Client.Screens;

/// <summary>The runtime of the Teacher Platform. Until the platform's shell stands, it shows the world's plaza.</summary>
public sealed class ClassroomRuntime : Screen, IApplicationRuntime
{
    public ClassroomRuntime() => RuntimeInstance.SetRuntime(this);

    public override bool ShouldShowLoadingIcon => false;

    public override bool ManagerCheck => false;

    public Transient LoadingTransient => Loading;

    public void InstantiatePhysicals()
    {
        AddSceneObject(FirstPicture.Build());
        SetDependant(new GameCamera(NewSceneObject("_cameraTarget").Transform));
    }

    public IEnumerator Destroy(bool logout)
    {
        yield break;
    }

    protected override void CreatePhysicals()
    {
    }
}
