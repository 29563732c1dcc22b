namespace Client.Activities;

/// <summary>The things that are counted in the counting game.</summary>
public enum LetsCountMode
{
    /// <summary>Plain shapes, for a word list that consists of numbers.</summary>
    Numbers = 0,

    /// <summary>Pictures of a random word of the list.</summary>
    RandomWords = 1,
}
