using Tech.Engine;

namespace Client.Areas.Transitions;

/// <summary>Makes transitions. There are none yet: the picture changes at once.</summary>
public static class TransitionHelper
{
    public static Transition? CreateTransition(Scope scope, TransitionType type) => null;
}
