namespace WrenfoldTools.Animators;

/// <summary>How closely an animator state must keep to a length.</summary>
public enum LengthRule
{
    Any,
    About,

    /// <summary>The state may last longer, but not shorter.</summary>
    AtLeast,

    /// <summary>The program uses a timer instead of waiting for the end of the state.</summary>
    Exact,
}
