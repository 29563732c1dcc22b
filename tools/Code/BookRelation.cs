namespace WrenfoldTools.Code;

/// <summary>Where something is, seen from another thing in a book's picture.</summary>
public enum BookRelation
{
    None,
    On,
    In,
    Under,
    Behind,
}
