using Client.EntrySequence;
using GameEngine;

namespace Gallery;

/// <summary>Steps the program's services and tweens in each frame.</summary>
internal sealed class ProgramLoop : ScriptComponent
{
    public static void Start() => new SceneObject("Program").Add<ProgramLoop>();

    protected override void EachFrame()
    {
        SetupApplicationSequence.StepTransients();
        SetupApplicationSequence.StepGlidex();
    }
}
