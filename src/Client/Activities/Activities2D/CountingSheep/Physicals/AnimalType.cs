namespace Client.Activities.Activities2D.CountingSheep.Physicals;

/// <summary>The animals that can be counted. Their pictures and sounds have the same names.</summary>
public enum AnimalType
{
    Sheep,
    Cow,
    Goat,
    Dog,
    Cat,
    Lizard,
    Duck,
    Horse,
    Donkey,
    Bear,
    Tiger,
    Pig,
    Zebra,
    Giraffe,
    Monkey,
    Elephant,
    Hippo,
    Crocodile,
}
