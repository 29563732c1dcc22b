namespace Client.Stories;

/// <summary>All who can speak or be spoken to. Data refers to the numbers: new ones go to the end.</summary>
public enum ActorNames
{
    Mole, Squirrel, Bulldog, Robot, Otter, Gremlin, Alien, Fox, Bat, Stork, Monkey,
    Player, Classmate, Student, Headmaster, Gardener, MathTeacher, PuzzleMaster,
    Alex, Dan, Tom, Nick, Tony, Pat, Ben, Sam, Bill, May, Ann, Grace, Anna, Lucy, Kim, Sue, Jill, Ted, Mel,
}
