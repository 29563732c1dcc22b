using GameEngine;
using Tech.Engine;
using Tech.Flow;

namespace Client.EntrySequence;

/// <summary>Prepares the services of the whole program, once and in a fixed order.</summary>
public sealed class SetupApplicationSequence
{
    /// <summary>Steps everything that lives in the frame loop.</summary>
    public static void StepTransients()
    {
        Transient.DeltaTimeMS = Clock.Delta * 1000;
        Transient.StepAll();
    }

    public static void StepGlidex() => Glidex.UpdateAll(fixedUpdate: false);

    /// <summary>Moves the tweens of rigid bodies.</summary>
    public static void FixedStepGlidex() => Glidex.UpdateAll(fixedUpdate: true);

    /// <summary>Lets the engine drive the program. In each frame the screen's size comes first, then the services, then the tweens.</summary>
    public static void HookIntoFrames()
    {
        EngineMessagesProxy.Initialise();
        ScreenSizeChangeChecker.Initialize();
        ScreenSizeChangeChecker.Instance!.OnScreenSizeChanged += GameCanvas.EnforceAspectRatio;
        EngineMessagesProxy.Instance.OnUpdate += StepTransients;
        EngineMessagesProxy.Instance.OnUpdate += StepGlidex;
        EngineMessagesProxy.Instance.OnLateUpdate += FixedStepGlidex;
    }
}
