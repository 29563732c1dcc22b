/*
 * Works directly on the story threads and their points, and starts dialogues outside their normal
 * order. The current thread is the first active one, looked up again on each press, and its
 * buttons do nothing when no thread is active. Both resets also report the story points to
 * StoryThreadSync.
 */
using System.Linq;
using Client.Account;
using Client.Areas;
using Client.Dialogue;
using Client.Screens;
using Client.Stories;
using Velmont.Wrenfold.Shared.World;
using static Client.UIs.DebugMenu.DebugMenuBase;

namespace Client.UIs.DebugMenu;

/// <summary>The debug pages that reset or skip story threads and start any dialogue.</summary>
public static class DebugMenuStoryItems
{
    private static StoryThread? FirstActiveThread => StoryThread.GetActiveStoryThreads().FirstOrDefault();

    public static void DrawStoryDebugMenuItems()
    {
        DrawButton("Reset Current StoryThreads Progress", ResetCurrentThread);
        DrawButton("Reset All Progress", ResetAllThreads);
        DrawButton("Skip Current Story Thread", SkipCurrentThread);
        DrawButton("Skip Current Story Point", () => FirstActiveThread?.CurrentStoryPoint!.Finish());
    }

    public static void DrawDialogueSelectMenu()
    {
        foreach (var thread in StoryThreads.Instance.All)
        {
            foreach (var dialogue in thread.StoryPoints.OfType<DialogueSequence>())
                DrawButton($"{thread.EnumName}.{dialogue.ShortName}", () => Run(dialogue));
        }
    }

    internal static void SkipCurrentThread()
    {
        // Kept in a local because a thread that runs out of points may stop being the first active
        // one, and a fresh lookup would then skip the next thread too.
        var thread = FirstActiveThread;
        // Ends when MoveNext leaves no current point.
        while (thread?.CurrentStoryPoint is { } point)
        {
            point.Initialize(StoryState.Finished);
            thread.MoveNext();
        }
    }

    private static void ResetCurrentThread()
    {
        if (FirstActiveThread is not { } thread)
            return;
        thread.Reset();
        thread.Start();
        Save(thread);
    }

    private static void ResetAllThreads()
    {
        var threads = StoryThreads.Instance.All;
        foreach (var thread in threads)
        {
            thread.Reset();
            Save(thread);
        }

        // Starting waits until the loop has reset each thread, so no thread starts beside old
        // progress of another.
        StoryThreadStarter.Start(threads, null);
    }

    /// <summary>
    /// Reports every point of the thread, because a reset concerns more than the current one.
    /// </summary>
    private static void Save(StoryThread thread) => thread.StoryPoints.ForEach(StoryThreadSync.Instance!.StoryPointChanged);

    private static void Run(DialogueSequence dialogue)
    {
        // If the current area lacks the owner, the dialogue runs wherever the player stands.
        if (AreaManager.Instance!.Current?.NPCManager.Get(dialogue.Owner) is { } npc)
            GameWorldRuntime.Player.Controller.Warp(npc.Location.PlayerPosition!);
        // Puts a dialogue that was already finished back to its beginning.
        dialogue.Initialize(StoryState.NotStarted);
        DialogueManager.Instance!.RunDialogue(dialogue);
    }
}
