using System.Collections;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using Client.Activities;
using Client.Activities.Common.UITutorial;
using Client.Areas.Triggers;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;
using Client.Entities.ActivityLauncher;
using Client.InteractiveWorld;
using Client.NPCs;
using Client.Physicals;
using Client.Physicals.WorldData;
using Client.Screens;
using GameEngine;
using Tech.Engine;
using Tech.FMOD;
using Tech.General;
using Footsteps = Client.FMOD.Generated.BankEvents.FMODBanks.World_Bank.Footsteps;

namespace Client.Areas;

/// <summary>A place of the world in which the child can be: a scene, and what the records of the area put into it.</summary>
/// <remarks>Several areas can be loaded at a time; the child is in one of them.</remarks>
public abstract class Area : Scope
{
    private readonly List<Interactable> _interactables = [];
    private List<SceneObject>? _hiddenObjects;
    private SceneOperation? _sceneLoading;

    protected Area() : base(keepScreenActive: false)
    {
        Data = StaticAreaData.AreaData[AreaName];
        StudentManager = new StudentManager(this);
        NPCManager = new NPCManager(this);
        ActivityLauncherManager = new ActivityLauncherManager(this, ActivityLauncherGroup);
        Deleted += _ => CleanUp();
    }

    public abstract RuntimeObjectCamera DefaultCamera { get; }

    public abstract AreaNames AreaName { get; }

    /// <summary>Where classmates gather, or null.</summary>
    public virtual RuntimeObjectCrowdGroup? CrowdGroup => null;

    public virtual RuntimeObjectGroup? PopularNpcSpotsGroup => null;

    public virtual RuntimeObjectGroup? ActivityLauncherGroup => null;

    /// <summary>The ground, as footsteps sound on it.</summary>
    public virtual FMODEventParameter SurfaceType => Footsteps.Parameters.Short_Grass;

    public override bool ShouldShowLoadingIcon => false;

    public AreaData Data { get; }

    public ActivityLauncherManager ActivityLauncherManager { get; }

    /// <summary>Where the child arrives.</summary>
    public GeTransform? SpawnPoint { get; private set; }

    /// <summary>Whether the child arrives at the nearest point of the ground.</summary>
    public bool ShouldValidateSpawnPoint { get; private set; }

    /// <summary>Where the light maps of the area's scene begin among all that are in use.</summary>
    public int LightMapIndex { get; private set; }

    public int LightMapCount { get; private set; }

    /// <summary>The area's own scene; null until it has loaded.</summary>
    public Scene? Scene => _sceneLoading?.Scene;

    /// <summary>By the names of their records.</summary>
    public Dictionary<string, Trigger> Triggers { get; } = [];

    /// <summary>By where they lead; of two to the same area the later one.</summary>
    public Dictionary<AreaNames, DoorwayTrigger> Doorways { get; } = [];

    public List<CameraThresholdTrigger> CameraThresholds => [.. Triggers.Values.OfType<CameraThresholdTrigger>()];

    /// <summary>The things to play with.</summary>
    public IReadOnlyList<Interactable> Interactables => _interactables;

    /// <summary>The things that say their word. Only the World edition has them, and only until the area is left.</summary>
    public InteractiveWorldController? InteractiveWorld { get; private set; }

    public StudentManager StudentManager { get; }

    public NPCManager NPCManager { get; }

    public UITutorial? Tutorial { get; protected set; }

    /// <summary>Whether the area is there for its own sake, and not as the stage of an activity.</summary>
    public static bool ShouldArrangeLaunchersAndNPCs() =>
        GameManager.Mode != GameMode.LearningJourney && ActivityManager.Instance?.Current is null or { IsExiting: true };

    /// <param name="triggerName">The name, or the member of the area's enumeration of triggers.</param>
    public Trigger GetTrigger(object triggerName) => Triggers[triggerName.ToString()!];

    public DoorwayTrigger? GetDoorwayToArea(AreaNames otherArea) => Doorways.GetValueOrDefault(otherArea);

    /// <summary>For each doorway that leads somewhere the place in it and the place before it.</summary>
    public List<Pair<Vector3, Vector3>> CreateDoorwayPointsList() => [.. Doorways.Values
        .Where(static doorway => doorway.TargetArea != AreaNames.Undefined)
        .Select(static doorway => new Pair<Vector3, Vector3>(doorway.InteractionPoint, ((RuntimeObjectTriggerDoorWay)doorway.Data!).ExitPoint))];

    public void SetSpawnPoint(GeTransform spawnPoint, bool shouldValidateSpawnPoint)
    {
        SpawnPoint = spawnPoint;
        ShouldValidateSpawnPoint = shouldValidateSpawnPoint;
    }

    /// <summary>Brings the loaded area to life; ends when the child can be shown in it.</summary>
    public virtual IEnumerator Enter()
    {
        if (WrenfoldApp.IsWorld)
        {
            GameWorldRuntime.Player?.MoveToArea(this);
            NPCManager.WarpAllToTheirSpots();
        }

        if (WrenfoldApp.IsWorld && ShouldArrangeLaunchersAndNPCs())
            yield return ActivityLauncherManager.Establish();
        if (ShouldArrangeLaunchersAndNPCs())
        {
            NPCManager.EnterArea();
            StudentManager.EnterArea();
        }

        if (WrenfoldApp.IsWorld || AreaName == AreaNames.MusicRoom)
        {
            foreach (var sound in Data.FMODEventMapping.Values)
                sound.StartIfNotAlready(this);
        }

        if (!WrenfoldApp.IsWorld)
            yield break;
        UITutorial.Instantiate(Tutorial);
        if (InteractiveWorld == null)
            NewCoroutine(CreateInteractiveWorld);
    }

    /// <summary>Leaves the area for good.</summary>
    public virtual void Exit()
    {
        ExitInternal();
        UITutorial.Uninstantiate(Tutorial);
        Delete();
    }

    public void Hide()
    {
        InteractiveWorld?.SetActive(false);
        SetVisible(false);
    }

    public void Show()
    {
        InteractiveWorld?.SetActive(true);
        SetVisible(true);
    }

    /// <summary>Hides all that shows in the scene, or shows again what the last hiding hid.</summary>
    public void SetVisible(bool visible)
    {
        if (!visible)
            _hiddenObjects = [.. (Scene?.Roots ?? []).Concat(DoorwayObjects()).Concat(NPCManager.NPCs.Values.Select(static npc => npc.Actor.SceneObject))
                .Where(static thing => thing.Exists() && thing.Active)];
        foreach (var thing in _hiddenObjects ?? [])
            thing.Active = visible;
        if (visible)
            _hiddenObjects = null;
    }

    /// <summary>Leaves the area, but keeps it.</summary>
    protected void ExitInternal()
    {
        foreach (var sound in Data.FMODEventMapping.Values)
            sound.Stop();
        StudentManager.ExitArea();
        NPCManager.ExitArea();
        ActivityLauncherManager.Teardown();
        InteractiveWorld?.Clear();
        InteractiveWorld = null;
    }

    protected override void CreatePhysicals()
    {
        foreach (var (name, record) in Data.TriggerMapping)
        {
            if ((Triggers[name] = Trigger.Spawn(this, name, record)) is DoorwayTrigger doorway)
                Doorways[doorway.TargetArea] = doorway;
        }

        _interactables.AddRange(Data.NewInteractiveObjects.Select(MakeInteractable).OfType<Interactable>());
    }

    protected override IEnumerator LoadAllContent()
    {
        if (Data.SceneName.Length > 0)
        {
            var lightMaps = LightMap.All.Length;
            yield return null;
            _sceneLoading = Scenes.LoadAsync(EventCalendarManager.CheckCalenderForCorrectScene(Data));
            while (!_sceneLoading.IsDone)
                yield return null;
            yield return CloudController.SetupScenesCloudSettings(this, Data.SceneName);
            LightMapIndex = lightMaps;
            LightMapCount = LightMap.All.Length - lightMaps;
        }

        NPCManager.Populate();
        yield return base.LoadAllContent();
        foreach (var thing in Triggers.Values.Concat(_interactables).Where(static thing => thing.IsLoaded))
            thing.Instantiate();
        yield return StudentManager.Populate(CrowdGroup);

        if (WrenfoldApp.IsWorld && InteractiveWorld == null)
            yield return CreateInteractiveWorld();
    }

    private Interactable? MakeInteractable(NewInteractiveRuntimeObject record) => (record, record.SceneObjRef?.Object) switch
    {
        (InteractiveActivityLauncherRuntimeObject, null) => null,
        (InteractiveActivityLauncherRuntimeObject launcher, { } thing) => new NewInteractiveActivityLauncherObject(launcher, this, thing),
        (_, null) => new NewInteractiveObject(record, this),
        (_, var thing) => new NewInteractiveObject(record, this, thing),
    };

    private IEnumerator CreateInteractiveWorld() => (InteractiveWorld = new InteractiveWorldController()).CreateWorld(Data, GetParentSceneObject());

    private IEnumerable<SceneObject> DoorwayObjects() => Triggers.Values.OfType<DoorwayTrigger>()
        .SelectMany(static doorway => new[] { doorway.Door?.SceneObject, doorway.SceneObject }).OfType<SceneObject>();

    private void CleanUp()
    {
        InteractiveWorld?.Clear();
        _sceneLoading?.Abandon();
        ContentPack.ReleaseUnused();
    }
}
