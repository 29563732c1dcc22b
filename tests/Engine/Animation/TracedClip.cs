/*
 * Turns each callback of a timeline clip into a line of text in a list owned by the test. The clip
 * passes its name, list and action to a nested behaviour, whose overrides all go through Record.
 */
using System;
using System.Collections.Generic;
using GameEngine;

namespace Tests.Animation;

/// <summary>A timeline clip that records the callbacks it receives.</summary>
internal sealed class TracedClip(string name, List<string> trace) : ClipAsset
{
    /// <summary>Runs inside each callback, with the callback's name and the root of the graph.</summary>
    public Action<string, Playable>? Then { get; set; }

    /// <summary>
    /// The action is handed over when the playable is created, so setting Then afterwards does not
    /// reach that playable.
    /// </summary>
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Name = name, Trace = trace, Then = Then });

    private sealed class Behaviour : TimelineBehaviour
    {
        public string Name = "";
        public List<string> Trace = [];
        public Action<string, Playable>? Then;

        public override void Created(Playable playable) => Record("created", playable);

        public override void GraphStarted(Playable playable) => Record("started", playable);

        public override void OnBehaviourPlay(Playable playable, FrameInfo info) => Record(info.Resumed ? "resumed" : "play", playable);

        public override void OnBehaviourPause(Playable playable, FrameInfo info) => Record("pause", playable);

        public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData) => Record("frame", playable);

        public override void Removed(Playable playable) => Record("removed", playable);

        private void Record(string call, Playable playable)
        {
            // Successive frames are recorded once.
            var text = $"{Name} {call}";
            // Only a repeat of the very last entry is skipped. Two clips that take turns therefore
            // add an entry in each frame.
            if (call != "frame" || Trace.Count == 0 || Trace[^1] != text)
                Trace.Add(text);
            // Runs after recording, also for a skipped frame. An exception leaves the callback,
            // but its entry is already in the list.
            Then?.Invoke(call, playable.Graph.Root);
        }
    }
}
