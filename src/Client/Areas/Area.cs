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

/// <summary>The base class of areas. An area consists of a scene and the objects that its placement records add to it.</summary>
/// <remarks>Several areas can be loaded at a time; at most one is current.</remarks>
public abstract class Area : Scope
{
    /// <summary>The interactive props.</summary>
    private readonly List<Interactable> _interactables = [];

    private List<SceneObject>? _hiddenObjects;
    private SceneOperation? _sceneLoading;
    private bool _shouldArrangeLaunchersAndNPCs;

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

    /// <summary>The spots where classmates gather, or null.</summary>
    public virtual RuntimeObjectCrowdGroup? CrowdGroup => null;

    /// <summary>The spots that many NPCs visit, or null. Not used at present.</summary>
    public virtual RuntimeObjectGroup? PopularNpcSpotsGroup => null;

    public virtual RuntimeObjectGroup? ActivityLauncherGroup => null;

    /// <summary>The footstep sound parameter for the area's ground.</summary>
    public virtual FMODEventParameter SurfaceType => Footsteps.Parameters.Short_Grass;

    public override bool ShouldShowLoadingIcon => false;

    public AreaData Data { get; }

    public ActivityLauncherManager ActivityLauncherManager { get; }

    /// <summary>The place where the player arrives.</summary>
    public GeTransform? SpawnPoint { get; private set; }

    /// <summary>Whether the spawn point is snapped to the navmesh.</summary>
    public bool ShouldValidateSpawnPoint { get; private set; }

    /// <summary>The index of the scene's first light map in <see cref="LightMap.All"/>.</summary>
    public int LightMapIndex { get; private set; }

    /// <summary>The number of light maps that the scene has added. Not used at present.</summary>
    public int LightMapCount { get; private set; }

    /// <summary>The area's own scene; null until it has loaded.</summary>
    public Scene? Scene => _sceneLoading?.Scene;

    /// <summary>All triggers by the names of their records.</summary>
    public Dictionary<string, Trigger> Triggers { get; } = [];

    /// <summary>The doorways by their target area. If several have the same target, the last one is kept.</summary>
    public Dictionary<AreaNames, DoorwayTrigger> Doorways { get; } = [];

    /// <summary>Not used at present.</summary>
    public List<CameraThresholdTrigger> CameraThresholds => [.. Triggers.Values.OfType<CameraThresholdTrigger>()];

    /// <summary>The learning objects. Only the World edition has them, and only until the area is left.</summary>
    public InteractiveWorldController? InteractiveWorld { get; private set; }

    public StudentManager StudentManager { get; }

    public NPCManager NPCManager { get; }

    public UITutorial? Tutorial { get; protected set; }

    /// <summary>Whether areas are currently entered for free play, rather than for an activity or the learning journey.</summary>
    public static bool ShouldArrangeLaunchersAndNPCs() =>
        GameManager.Mode != GameMode.LearningJourney && ActivityManager.Instance?.Current is null or { IsExiting: true };

    public Trigger GetTrigger(string triggerName) => Triggers[triggerName];

    /// <param name="triggerName">A member of the area's generated enumeration of triggers.</param>
    public Trigger GetTrigger(object triggerName) => GetTrigger(triggerName.ToString()!);

    public DoorwayTrigger? GetDoorwayToArea(AreaNames otherArea) => Doorways.GetValueOrDefault(otherArea);

    /// <summary>Returns the interaction point and exit point of each doorway that leads somewhere.</summary>
    public List<Pair<Vector3, Vector3>> CreateDoorwayPointsList() => [.. Doorways.Values
        .Where(static doorway => doorway.TargetArea != AreaNames.Undefined)
        .Select(static doorway => new Pair<Vector3, Vector3>(doorway.InteractionPoint, ((RuntimeObjectTriggerDoorWay)doorway.Data!).ExitPoint))];

    public void SetSpawnPoint(GeTransform spawnPoint, bool shouldValidateSpawnPoint)
    {
        SpawnPoint = spawnPoint;
        ShouldValidateSpawnPoint = shouldValidateSpawnPoint;
    }

    /// <summary>Places the player, and starts the launchers, NPCs, classmates, sounds, tutorial and learning objects of the loaded area.</summary>
    public virtual IEnumerator Enter()
    {
        if (WrenfoldApp.IsWorld)
        {
            GameWorldRuntime.PlayerOrNull?.MoveToArea(this);
            NPCManager.WarpAllToTheirSpots();
        }

        _shouldArrangeLaunchersAndNPCs = ShouldArrangeLaunchersAndNPCs();
        if (_shouldArrangeLaunchersAndNPCs)
        {
            yield return ActivityLauncherManager.Establish();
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

    /// <summary>Leaves and deletes the area.</summary>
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

    /// <summary>Hides the area's scene, doorways and NPCs, or shows again what was hidden.</summary>
    public void SetVisible(bool visible)
    {
        // A second call to hide must not forget what the first one has hidden.
        if (!visible)
            _hiddenObjects = [.. ObjectsToHide().Union(_hiddenObjects ?? [])];
        foreach (var thing in _hiddenObjects ?? [])
            thing.Active = visible;
        if (visible)
            _hiddenObjects = null;
    }

    /// <summary>Stops what <see cref="Enter"/> started, except for the tutorial, and keeps the area loaded.</summary>
    protected void ExitInternal()
    {
        foreach (var sound in Data.FMODEventMapping.Values)
            sound.Stop();
        if (_shouldArrangeLaunchersAndNPCs)
        {
            StudentManager.ExitArea();
            NPCManager.ExitArea();
            ActivityLauncherManager.Teardown();
        }

        InteractiveWorld?.Clear();
        InteractiveWorld = null;
    }

    protected override void CreatePhysicals()
    {
        foreach (var (name, record) in Data.TriggerMapping)
        {
            var trigger = Trigger.Spawn(this, name, record);
            Triggers[name] = trigger;
            if (trigger is DoorwayTrigger doorway)
                Doorways[doorway.TargetArea] = doorway;
        }

        _interactables.AddRange(Data.NewInteractiveObjects.Select(CreateInteractable).OfType<Interactable>());
    }

    protected override IEnumerator LoadAllContent()
    {
        if (Data.SceneName.Length > 0)
        {
            var sceneName = EventCalendarManager.CheckCalenderForCorrectScene(Data);
            var lightMaps = LightMap.All.Length;
            yield return null;
            _sceneLoading = Scenes.LoadAsync(sceneName);
            while (!_sceneLoading.IsDone)
                yield return null;
            yield return CloudController.SetupScenesCloudSettings(this, sceneName);
            LightMapIndex = lightMaps;
            LightMapCount = LightMap.All.Length - lightMaps;
        }

        yield return NPCManager.Populate();
        yield return base.LoadAllContent();
        foreach (var thing in Triggers.Values.Concat(_interactables).Where(static thing => thing.IsLoaded))
            thing.Instantiate();
        yield return StudentManager.Populate(CrowdGroup);

        if (WrenfoldApp.IsWorld && InteractiveWorld == null)
            yield return CreateInteractiveWorld();
    }

    private Interactable? CreateInteractable(NewInteractiveRuntimeObject record)
    {
        var sceneObject = record.SceneObjRef?.Object;
        if (record is InteractiveActivityLauncherRuntimeObject launcher)
            return sceneObject == null ? null : new NewInteractiveActivityLauncherObject(launcher, this, sceneObject);
        if (sceneObject != null)
            return new NewInteractiveObject(record, this, sceneObject);
        if (record.PrefabType != null)
            return new NewInteractiveObject(record, this);
        Log.Error("The interactive prop {0} of the area {1} has neither a scene object nor a template", record.Name, AreaName);
        return null;
    }

    private IEnumerator CreateInteractiveWorld()
    {
        InteractiveWorld = new InteractiveWorldController();
        return InteractiveWorld.CreateWorld(Data, GetParentSceneObject());
    }

    private List<SceneObject> ObjectsToHide()
    {
        var doorways = Triggers.Values.OfType<DoorwayTrigger>().ToArray();
        var doors = doorways.Select(static doorway => doorway.Door?.SceneObject).OfType<SceneObject>();
        var others = (Scene?.Roots ?? [])
            .Concat(doorways.Select(static doorway => doorway.SceneObject))
            .Concat(NPCManager.NPCs.Values.Select(static npc => npc.Actor.SceneObject));
        // Doors are always shown again, even if they were inactive.
        return [.. others.Where(static thing => thing.Exists() && thing.Active), .. doors];
    }

    private void CleanUp()
    {
        InteractiveWorld?.Clear();
        _sceneLoading?.Abandon();
        ContentPack.ReleaseUnused();
    }
}
