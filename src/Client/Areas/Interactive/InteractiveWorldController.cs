/*
 * Builds the learning objects of one area over several frames and answers taps on them.
 * CreateWorld loads a shared name tag first, then picks a word for each record and starts a load.
 * An object joins the list and the show and hide events only when its load ends. Clear ends the
 * work for good: its flag stops the loop and makes late loads delete themselves.
 */
using System;
using System.Collections;
using System.Collections.Generic;
using Client.Account;
using Client.Areas;
using Client.EditorWorldData.RuntimeObjects;
using Client.Physicals;
using Client.Physicals.WorldData;
using Client.Screens;
using GameEngine;
using Tech.General;

namespace Client.InteractiveWorld;

/// <summary>Creates the learning objects of an area, and removes them again.</summary>
public sealed class InteractiveWorldController
{
    private const string Interacted = "Interacted";
    private const int MillisecondsOfInteraction = 1200;

    /// <summary>The learning objects that have been loaded so far.</summary>
    private readonly List<DynamicInteractable> _interactables = [];

    public event Action? OnHide;

    public event Action? OnShow;

    public InteractiveObjectNameTag? NameTagMaster { get; private set; }

    /// <summary>
    /// Set by Clear and not reset here, so a controller that has been cleared creates no more
    /// objects.
    /// </summary>
    public bool IsDeleting { get; private set; }

    /// <summary>Whether a learning object has just been tapped.</summary>
    public bool IsInteracting { get; private set; }

    /// <summary>Records in the statistics that the player has used an object of the current area.</summary>
    public static void ReportTap(string? name) => InteractiveWorldObserver.Report(
        InteractiveWorldObserver.Action.InteractWith, $"{AreaManager.Instance!.Current!.AreaName}/{AssetHelper.SanitizeMemberName(name)}");

    /// <summary>Chooses a word that has not been used yet, or any word if there is none, and adds it to the used ones.</summary>
    public static string ChooseWord(List<string> words, List<string> used)
    {
        // With words a and b and only a used, b is certain. Once both are used, either may come
        // and is added again. The list of words must not be empty.
        var fresh = words.FindAll(word => !used.Contains(word));
        used.Add(Rand.RandomItem(fresh.Count > 0 ? fresh : words));
        return used[^1];
    }

    public void SetActive(bool active) => (active ? OnShow : OnHide)?.Invoke();

    /// <summary>Starts loading one learning object per frame.</summary>
    public IEnumerator CreateWorld(AreaData data, SceneObject parent)
    {
        // The tag is loaded only once and must be ready before the loop, because Create passes it
        // to new objects.
        if (NameTagMaster == null)
        {
            NameTagMaster = new InteractiveObjectNameTag(RuntimeInstance.Runtime!);
            yield return NameTagMaster.NewCoroutine(NameTagMaster.Load);
        }

        var used = new List<string>();
        foreach (var record in data.InteractiveObjects)
        {
            // Clear may have run during any of the yields.
            if (IsDeleting)
                yield break;
            var word = record.Words is { Count: > 0 } words ? ChooseWord(words, used) : null;
            if (DynamicInteractable.HasTemplate(word))
                Create(record, word!, parent);
            else
                Log.Error("The word \"{0}\" of a learning object in the area {1} has no template", word, data.SceneName);
            yield return null;
        }
    }

    public void Clear()
    {
        // Must be set here because objects that are still loading are not in the list; their
        // Loaded handler reads this flag.
        IsDeleting = true;
        OnHide?.Invoke();
        _interactables.ForEach(static thing => thing.Delete());
        _interactables.Clear();
        NameTagMaster?.Delete();
    }

    private void Create(InteractableLearningRuntimeObject record, string word, SceneObject parent)
    {
        var holder = new SceneObject("InteractableObject" + word);
        holder.Transform.Position = record.Position;
        // Only an object that has finished loading can serve as the source for another with the
        // same word; otherwise the word is loaded anew.
        var thing = _interactables.Find(loaded => loaded.Word == word) is { } existing
            ? new DynamicInteractable(RuntimeInstance.Runtime!, existing, holder)
            : new DynamicInteractable(RuntimeInstance.Runtime!, word, holder, NameTagMaster!);
        // Attached before loading, so that the holder also goes when the object is deleted on
        // arrival.
        thing.Deleted += _ => holder.Destroy();
        thing.Loaded += () =>
        {
            if (IsDeleting || !parent.Exists())
            {
                thing.Delete();
                return;
            }

            holder.Transform.SetParent(parent.Transform);
            thing.Instantiate(record.Position, record.Rotation);
            thing.OnInteract += _ => React(thing);
            OnHide += thing.Hide;
            OnShow += thing.Show;
            _interactables.Add(thing);
        };
        thing.NewCoroutine(thing.Load);
    }

    private void React(DynamicInteractable thing)
    {
        IsInteracting = true;
        thing.React();
        var animator = thing.SceneObject.Get<Animator>();
        animator?.SetTrigger(Interacted);
        // After 1.2 seconds the trigger is cleared, so that one not yet consumed cannot start the
        // animation late.
        thing.NewScheduleOnce(MillisecondsOfInteraction, () =>
        {
            animator?.ResetTrigger(Interacted);
            IsInteracting = false;
        });
    }
}
