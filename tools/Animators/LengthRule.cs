namespace WrenfoldTools.Animators;

/// <summary>The rule by which the length of an animator state is checked.</summary>
public enum LengthRule
{
    Any,
    About,

    /// <summary>The state may last longer, but not shorter.</summary>
    AtLeast,

    /// <summary>The program uses a timer instead of waiting for the end of the state.</summary>
    Exact,
}
