/*
 * Builds the NPCs whose configured spot lies in one area and hands them to an
 * NPCBehaviourOrganizer, which runs their behaviours. Populate fills the table that lookups and
 * warps read. EnterArea starts the behaviours and listens to the ActivityManager, so that they
 * pause around activities, and ExitArea undoes both. Taps arrive through each actor's OnInteract
 * event and reach the NPC's behaviour unless a dialogue, popup or transition is in the way.
 */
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

/// <summary>Creates the NPCs of an area, starts and stops their behaviours, and routes taps to them.</summary>
public sealed class NPCManager
{
    private readonly Area _area;
    private readonly NPCBehaviourOrganizer _organizer;
    /// <summary>
    /// The manager whose events are subscribed to, or null. It is kept so that the handlers come
    /// off the same object even if ActivityManager.Instance has changed since.
    /// </summary>
    private ActivityManager? _activities;

    public NPCManager(Area areaScope)
    {
        _area = areaScope;
        _organizer = new NPCBehaviourOrganizer(areaScope);
        // Covers an organizer that is deleted without ExitArea; otherwise the activity events
        // would go on calling into it.
        _organizer.Deleted += _ => UnsubscribeFromActivities();
    }

    public Dictionary<ActorNames, NPC> NPCs { get; } = [];

    public NPC? Get(ActorNames actorName) => NPCs.GetValueOrDefault(actorName);

    public bool TryGet(ActorNames actorName, [NotNullWhen(true)] out NPC? npc) => NPCs.TryGetValue(actorName, out npc);

    /// <summary>Creates the NPCs in one step. They load with the area's other physicals, and appear as soon as they have loaded.</summary>
    public IEnumerator Populate()
    {
        // As an iterator, this runs only when the enumerator is advanced, so a bare call to
        // Populate creates nothing.
        foreach (var configuration in NPCConfigurationsFactory.Create().Values)
        {
            if (configuration.Location.Area != _area.AreaName)
                continue;
            var npc = new NPC(_area, configuration);
            NPCs[configuration.ActorName] = npc;
            npc.Actor.Loaded += () => InstantiateIfAlive(npc.Actor, npc.Actor.DefaultTransform);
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
        // Entering twice without leaving would otherwise subscribe the handlers twice.
        UnsubscribeFromActivities();
        _activities = ActivityManager.Instance;
        _activities?.ActivityPreStarted += StopBehaviours;
        _activities?.ActivityFinished += StartBehaviours;
        _organizer.Start();
    }

    public void ExitArea()
    {
        _organizer.Stop();
        UnsubscribeFromActivities();
    }

    public void HandleActorInteract(Actor actor, NPC npc)
    {
        if (GameManager.PlayerIsInDialogue())
            return;
        // The dialogue box of the previous dialogue may still be closing.
        var isBusy = ScreenManager.OwnsPopup() || ScreenManager.Current is TransitionScreen || DialogueManager.Instance?.Dialogue != null;
        if (!isBusy && _organizer.TryGet(npc, out var behaviour))
            behaviour.Interact(actor);
        // Without a dialogue nothing else here would release the actor. If one has begun, the
        // actor ends the interaction itself when the dialogue finishes.
        if (!GameManager.PlayerIsInDialogue())
            npc.Actor.EndInteraction();
    }

    /// <summary>Instantiates a loaded physical, unless it was deleted with its area while loading.</summary>
    internal static void InstantiateIfAlive(Physical physical, GeTransform place)
    {
        if (!physical.IsDeleted)
            physical.Instantiate(place.Position, place.Rotation);
    }

    private void UnsubscribeFromActivities()
    {
        _activities?.ActivityPreStarted -= StopBehaviours;
        _activities?.ActivityFinished -= StartBehaviours;
        _activities = null;
    }

    private void StopBehaviours(ActivitySequence activity)
    {
        // An activity with a custom area leaves the behaviours running. StartBehaviours makes the
        // same test, so that stops and starts stay paired.
        if (!activity.MainLoop.IsCustomArea)
            _organizer.Stop();
    }

    private void StartBehaviours(ActivitySequence activity)
    {
        if (!activity.MainLoop.IsCustomArea)
            _organizer.Start();
    }
}
