namespace WrenfoldTools.Lessons;

/// <summary>The part of the classroom where the illustration of an activity shows a row of children or things.</summary>
internal enum LessonPicturePlace
{
    Wall,
    Screen,
    Back,
    Table,
    Front,
    Floor,
}
