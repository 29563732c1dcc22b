/*
 * Checks that AnimationEventTrigger calls the listeners of a key in the order they were added, and
 * that listeners can be removed one at a time, even during a call, or all at once by key.
 */
using System.Collections.Generic;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Scopes;

public sealed class AnimationEventTriggerTests : EngineTest
{
    [Fact]
    public void AnimationEventTriggerListenersMayRemoveThemselvesWhileBeingCalled()
    {
        var calls = new List<string>();
        var trigger = new SceneObject().Add<AnimationEventTrigger>();
        // Once removes itself while the trigger is going through its listeners. The next listener
        // must still be called in that same event, so the expected list has "always step" twice
        // and "once" only once.
        trigger.AddEventTriggerListener("step", Once);
        trigger.AddEventTriggerListener("step", key => calls.Add("always " + key));
        trigger.AnimationTriggerEvent("step");
        trigger.AnimationTriggerEvent("step");
        Assert.Equal(["once", "always step", "always step"], calls);

        void Once(string key)
        {
            calls.Add("once");
            trigger.RemoveEventTriggerListener(key, Once);
        }
    }

    [Fact]
    public void AnimationEventTriggerRemovesAllListenersOfAKey()
    {
        var calls = new List<string>();
        var trigger = new SceneObject().Add<AnimationEventTrigger>();
        trigger.AddEventTriggerListener("step", calls.Add);
        trigger.AddEventTriggerListener("step", key => calls.Add("second " + key));
        trigger.AddEventTriggerListener("jump", calls.Add);
        // Without a listener argument, both listeners of step go, while the one for jump stays and
        // records its key.
        trigger.RemoveEventTriggerListener("step");
        trigger.AnimationTriggerEvent("step");
        trigger.AnimationTriggerEvent("jump");
        Assert.Equal(["jump"], calls);
    }
}
