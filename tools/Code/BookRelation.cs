namespace WrenfoldTools.Code;

/// <summary>The position of an item relative to another one in a book's picture.</summary>
public enum BookRelation
{
    None,
    On,
    In,
    Under,
    Behind,
}
