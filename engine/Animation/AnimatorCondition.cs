namespace GameEngine;

/// <summary>A condition of an <see cref="AnimatorTransition"/>, which compares a parameter with a value. Booleans and triggers are 0 or 1.</summary>
public readonly record struct AnimatorCondition(string Parameter, Comparison Comparison = Comparison.NotEqual, float Value = 0)
{
    internal bool IsMet(Animator animator)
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
