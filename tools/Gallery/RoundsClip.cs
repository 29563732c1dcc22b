using System;
using GameEngine;

namespace Gallery;

/// <summary>A clip that repeats its part of the timeline several times.</summary>
/// <param name="rounds">The number of times that the part is played.</param>
/// <param name="start">The time of the clip's start in seconds.</param>
/// <param name="report">Receives the names of the events.</param>
internal sealed class RoundsClip(int rounds, double start, Action<string> report) : ClipAsset
{
    public override Playable CreatePlayable(TimelineGraph graph, SceneObject owner) =>
        Playable.Create(graph, new Behaviour { Rounds = rounds, Start = start, Report = report });

    private sealed class Behaviour : TimelineBehaviour
    {
        public int Rounds;
        public double Start;
        public Action<string> Report = null!;
        private int _done;

        public override void OnBehaviourPause(Playable playable, FrameInfo info)
        {
            _done++;
            Report($"round {_done}");
            if (_done < Rounds)
                playable.Graph.Root.Time = Start;
        }
    }
}
