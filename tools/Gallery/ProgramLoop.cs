using Client.EntrySequence;
using GameEngine;

namespace Gallery;

/// <summary>Runs services and tweens in each frame, as the program does.</summary>
internal sealed class ProgramLoop : ScriptComponent
{
    public static void Start() => new SceneObject("Program").Add<ProgramLoop>();

    protected override void EachFrame()
    {
        SetupApplicationSequence.StepTransients();
        SetupApplicationSequence.StepGlidex();
    }
}
