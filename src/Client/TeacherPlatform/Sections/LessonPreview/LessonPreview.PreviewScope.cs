using System;
using System.Collections.Generic;
using Client.TeacherPlatform.Utility;
using GameEngine;
using Tech.Engine;

namespace Client.TeacherPlatform.Sections.LessonPreview;

public sealed partial class LessonPreview
{
    /// <summary>Owns the cards of the lesson plan, one for each activity.</summary>
    public sealed class PreviewScope(LessonPreview lessonPreview) : Scope(keepScreenActive: false)
    {
        /// <summary>The distance of a nudge, as a fraction of the scrollable height.</summary>
        private const float NudgeDistance = 0.01f;

        private readonly List<ActivityPreview> _previews = [];

        public LessonPreview LessonPreview { get; } = lessonPreview;

        /// <summary>The cards, in the order of the lesson.</summary>
        public IReadOnlyList<ActivityPreview> Previews => _previews;

        public override bool ShouldShowLoadingIcon => false;

        private UiScrollView ScrollView => LessonPreview.Layout.ScrollView;

        /// <summary>Replaces the cards with those of another lesson.</summary>
        public void CreatePreviews(ClassroomLesson lesson)
        {
            ResetPreviews();
            foreach (var activity in lesson.DigitalActivities)
            {
                var preview = CloneMaster<ActivityPreview>();
                preview.AppendTo(LessonPreview.Layout.LessonsIconGroup);
                preview.SetData(activity, lesson);
                preview.OnCollapseCalled += Nudge;
                _previews.Add(preview);
            }
        }

        public void ResetPreviews()
        {
            _previews.ForEach(static preview => preview.Delete());
            _previews.Clear();
        }

        public void SetCollapse(bool collapse)
        {
            _previews.ForEach(preview => preview.SetCollapse(collapse));
            if (collapse)
                ScrollView.ScrollToTop();
        }

        protected override void CreatePhysicals()
        {
            _ = new ActivityPreview(this);
            _ = new ConfirmPopup(this);
        }

        /// <summary>Scrolls up slightly, because collapsing a card may have left the list scrolled beyond its new end.</summary>
        private void Nudge()
        {
            var position = ScrollView.NormalizedPosition;
            var y = Math.Clamp(position.Y, 0, 1);
            ScrollView.NormalizedPosition = position with { Y = y <= 1 - NudgeDistance ? y + NudgeDistance : y };
        }
    }
}
