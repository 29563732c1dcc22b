/*
 * Supplies the hub's camera, crowd and launcher groups to Area and ties its visibility to its
 * active state. CreatePhysicals builds the tutorial that runs here. Enter activates the area
 * before the base routine runs, while Exit suspends the tutorial and then hides the area.
 */
using System.Collections;
using Client.Areas.Generated;
using Client.Areas.Tutorials;
using Client.EditorWorldData;

namespace Client.Areas;

/// <summary>The hub, whose doorways lead to the other areas that the player can explore. It stays loaded as long as the game runs.</summary>
public sealed class World : Area
{
    public override AreaNames AreaName => AreaNames.World;

    public override RuntimeObjectCamera DefaultCamera => WorldAreaData.Global.AreaCamera;

    public override RuntimeObjectCrowdGroup CrowdGroup => WorldAreaData.Global.CrowdGroup;

    public override RuntimeObjectGroup PopularNpcSpotsGroup => WorldAreaData.Global.PopularCrowdGroup;

    public override RuntimeObjectGroup ActivityLauncherGroup => WorldAreaData.ActivityLaunchers.ActivityLauncherGroup;

    public override void SetActive(bool active)
    {
        base.SetActive(active);
        SetVisible(active);
    }

    public override IEnumerator Enter()
    {
        SetActive(true);
        yield return base.Enter();
    }

    public override void Exit()
    {
        ExitInternal();
        // Suspended rather than deleted here; the check covers an area that has no tutorial yet.
        Tutorial?.Suspend();
        SetActive(false);
    }

    protected override void CreatePhysicals()
    {
        base.CreatePhysicals();
        Tutorial = new WorldTutorial(this);
    }
}
