namespace GameEngine;

/// <summary>Compares an animator parameter with a value. Booleans and triggers count as 0 or 1.</summary>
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
