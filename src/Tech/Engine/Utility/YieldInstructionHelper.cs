using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Lets the routines of the program wait for what only those of the engine can.</summary>
public static class YieldInstructionHelper
{
    /// <param name="yieldInstruction">Such as an <see cref="EndOfFrame"/>.</param>
    /// <returns>What ends when the engine has waited.</returns>
    public static Transient NewYield(object yieldInstruction)
    {
        var waiting = new Transient();
        EngineMessagesProxy.Instance.StartRoutine(Wait(yieldInstruction, waiting));
        return waiting;
    }

    private static IEnumerator Wait(object yieldInstruction, Transient waiting)
    {
        yield return yieldInstruction;
        waiting.Delete();
    }
}
