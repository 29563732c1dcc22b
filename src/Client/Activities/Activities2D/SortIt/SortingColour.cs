namespace Client.Activities.Activities2D.SortIt;

/// <summary>The colours of the buckets. Their spoken names and their materials bear these names.</summary>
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
