namespace GameEngine;

/// <summary>Compares a parameter of an animator with a value. Switches and triggers count as 0 and 1.</summary>
public readonly record struct AnimatorCondition(string Parameter, Comparison Comparison = Comparison.NotEqual, float Value = 0)
{
    internal bool Holds(Animator animator)
    {
        var value = animator.GetFloat(Parameter);
        return Comparison switch
        {
            Comparison.Equal => value == Value,
            Comparison.NotEqual => value != Value,
            Comparison.Less => value < Value,
            _ => value > Value,
        };
    }
}
