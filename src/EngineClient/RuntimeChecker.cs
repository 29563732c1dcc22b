/*
 * Runs the checks named in CheckList one after another when the scene begins. Begin sets up
 * logging and the global scope, whose coroutine runs StartInternal. That gets a new Checker from
 * GetChecker for each entry, and waits for its Run and Summarise before going on. A check derives
 * from Checker and can compare counts with Expect.
 */
using System.Collections;
using Client;
using Client.EntrySequence;
using GameEngine;
using Tech.Engine;
using Tech.General;

namespace EngineClient;

/// <summary>A development scene that runs content checks in sequence.</summary>
public sealed class RuntimeChecker : ScriptComponent
{
    /// <summary>The content checks.</summary>
    public enum CheckTypes
    {
        StorybookScriptPart,
        RobotTalkSpeechRec,
    }

    /// <summary>
    /// Checks run in this order, and a repeated entry runs again. If the list is empty, nothing
    /// runs.
    /// </summary>
    public CheckTypes[] CheckList = [];

    /// <returns>The checker, or null if that check is not implemented.</returns>
    public static Checker? GetChecker(CheckTypes type)
    {
        switch (type)
        {
            case CheckTypes.StorybookScriptPart:
                return new ScriptPartChecker();
            case CheckTypes.RobotTalkSpeechRec:
                return new SpeechRecChecker();
            // A value added to CheckTypes without a case above ends up here, and StartInternal
            // skips it.
            default:
                Log.Error($"#RuntimeChecker#[RuntimeChecker] Checker Implementation of type {type} has not been specified!");
                return null;
        }
    }

    protected override void Begin()
    {
        Log.OnDebugMessage += EngineLog.Info;
        SetupApplicationSequence.ForwardErrors();
        Scope.SetMainEngineSceneName(nameof(RuntimeChecker));
        EngineMessagesProxy.Initialise();
        GlobalScope.Initialise();
        GlobalScope.Instance!.NewCoroutine(StartInternal);
    }

    protected override void EachFrame() => SetupApplicationSequence.StepTransients();

    protected override void EachFrameLate() => SetupApplicationSequence.FixedStepGlidex();

    private IEnumerator StartInternal()
    {
        foreach (var type in CheckList)
        {
            if (GetChecker(type) is not { } checker)
                continue;
            yield return checker.Run();
            yield return checker.Summarise();
        }
    }

    /// <summary>The base class of a content check.</summary>
    public abstract class Checker
    {
        public abstract IEnumerator Run();

        /// <summary>Does nothing at present, because each check logs what it finds.</summary>
        public IEnumerator Summarise()
        {
            yield break;
        }

        /// <summary>
        /// A count of 9 where 10 is expected fails with the label followed by "Actual: 9, Expected:
        /// 10".
        /// </summary>
        protected static void Expect(string label, int actual, int expected) =>
            Assert.True(actual == expected, "{0} Actual: {1}, Expected: {2}", label, actual, expected);
    }
}
