using System;
using GameEngine;

namespace Gallery;

/// <summary>A stretch of a timeline that is played several times before the timeline goes on.</summary>
internal sealed class RoundsClip(int rounds, double start, Action<string> tell) : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Rounds = rounds, Start = start, Tell = tell });

    private sealed class Behaviour : TimelineBehaviour
    {
        public int Rounds;
        public double Start;
        public Action<string> Tell = null!;
        private int _done;

        public override void OnBehaviourPause(Playable playable, FrameInfo info)
        {
            Tell($"round {++_done}");
            if (_done < Rounds)
                playable.Graph.Root.Time = Start;
        }
    }
}
