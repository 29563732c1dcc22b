using System.Collections;
using System.Collections.Generic;
using System.Diagnostics.CodeAnalysis;
using Client.Activities;
using Client.Areas;
using Client.Areas.Transitions;
using Client.Dialogue;
using Client.Entities.ActivityLauncher;
using Client.Physicals;
using Client.Physicals.ActorActivities;
using Client.Stories;
using Tech.Engine;

namespace Client.NPCs;

/// <summary>The animals of one area: they live while the child is there and no activity runs, and they answer its taps.</summary>
public sealed class NPCManager
{
    private readonly Area _area;
    private readonly NPCBehaviourOrganizer _organizer;
    private ActivityManager? _activities;

    public NPCManager(Area areaScope)
    {
        _area = areaScope;
        _organizer = new NPCBehaviourOrganizer(areaScope);
        _organizer.Deleted += _ => ForgetActivities();
    }

    public Dictionary<ActorNames, NPC> NPCs { get; } = [];

    public NPC? Get(ActorNames actorName) => NPCs.GetValueOrDefault(actorName);

    public bool TryGet(ActorNames actorName, [NotNullWhen(true)] out NPC? npc) => NPCs.TryGetValue(actorName, out npc);

    /// <summary>Creates the NPCs within one step. They load with the area's other physicals, and each appears once it has loaded.</summary>
    public IEnumerator Populate()
    {
        foreach (var configuration in NPCConfigurationsFactory.Create().Values)
        {
            if (configuration.Location.Area != _area.AreaName)
                continue;
            var npc = NPCs[configuration.ActorName] = new NPC(_area, configuration);
            npc.Actor.Loaded += () => Appear(npc.Actor, npc.Actor.DefaultTransform);
            npc.Actor.OnInteract += actor => HandleActorInteract(actor, npc);
        }

        _organizer.Populate(NPCs.Values);
        yield break;
    }

    public void WarpAllToTheirSpots()
    {
        foreach (var npc in NPCs.Values)
            npc.Actor.WarpToDefaultTransform();
    }

    public void EnterArea()
    {
        ForgetActivities();
        _activities = ActivityManager.Instance;
        _activities?.ActivityPreStarted += Rest;
        _activities?.ActivityFinished += Wake;
        _organizer.Start();
    }

    public void ExitArea()
    {
        _organizer.Stop();
        ForgetActivities();
    }

    public void HandleActorInteract(Actor actor, NPC npc)
    {
        if (DialogueManager.Instance is { DialogueInProgress: true })
            return;
        // The last talk's box may still be on its way out.
        var isBusy = ScreenManager.OwnsPopup() || ScreenManager.Current is TransitionScreen || DialogueManager.Instance?.Dialogue != null;
        if (!isBusy && _organizer.TryGet(npc, out var behaviour))
            behaviour.Interact(actor);
        if (DialogueManager.Instance is not { DialogueInProgress: true })
            npc.Actor.EndInteraction();
    }

    /// <summary>Makes something that has loaded, unless its area has been given up meanwhile.</summary>
    internal static void Appear(Physical physical, GeTransform place)
    {
        if (!physical.IsDeleted)
            physical.Instantiate(place.Position, place.Rotation);
    }

    private void ForgetActivities()
    {
        _activities?.ActivityPreStarted -= Rest;
        _activities?.ActivityFinished -= Wake;
        _activities = null;
    }

    private void Rest(ActivitySequence activity)
    {
        if (!activity.MainLoop.IsCustomArea)
            _organizer.Stop();
    }

    private void Wake(ActivitySequence activity)
    {
        if (!activity.MainLoop.IsCustomArea)
            _organizer.Start();
    }
}
