namespace WrenfoldTools.Animators;

/// <summary>The rule by which the length of an animator state is chosen and checked.</summary>
public enum LengthRule
{
    Any,

    /// <summary>The code moves on after this time without waiting for the end of the state, so the length is not checked.</summary>
    About,

    /// <summary>The state may last longer, but not shorter.</summary>
    AtLeast,

    /// <summary>A timer of this length stands for the end of the state, so the state must last exactly as long.</summary>
    Exact,
}
