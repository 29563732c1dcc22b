namespace Client.Stories;

/// <summary>All characters that can take part in a dialogue. Songs refer to them by name.</summary>
public enum ActorNames
{
    Mole, Squirrel, Bulldog, Robot, Otter, Gremlin, Alien, Fox, Bat, Stork, Monkey,
    Player, Classmate, Student, Headmaster, Gardener, MathTeacher, PuzzleMaster,
    Alex, Dan, Tom, Nick, Tony, Pat, Ben, Sam, Bill, May, Ann, Grace, Anna, Lucy, Kim, Sue, Jill, Ted, Mel,
}
