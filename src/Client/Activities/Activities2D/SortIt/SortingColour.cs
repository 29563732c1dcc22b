namespace Client.Activities.Activities2D.SortIt;

/// <summary>The colours of the buckets. The recordings and materials of the colours have the same names.</summary>
public enum SortingColour
{
    Yellow,
    Red,
    Green,
    Black,
    Blue,
    Brown,
    Pink,
    Purple,
    Grey,
}
