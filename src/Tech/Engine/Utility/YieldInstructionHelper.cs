using System.Collections;
using GameEngine;
using Tech.Flow;

namespace Tech.Engine;

/// <summary>Makes the engine's yield instructions available to the program's coroutines.</summary>
public static class YieldInstructionHelper
{
    /// <param name="yieldInstruction">An engine yield instruction, such as <see cref="EndOfFrame"/>.</param>
    /// <returns>A transient that ends when the instruction completes.</returns>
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
