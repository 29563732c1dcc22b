namespace Client.Activities;

/// <summary>What is counted aloud: numbers, or things by their names.</summary>
public enum LetsCountMode
{
    Numbers = 0,
    RandomWords = 1,
}
