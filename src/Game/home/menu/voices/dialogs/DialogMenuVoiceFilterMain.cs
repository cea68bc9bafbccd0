namespace K7.Game;

/// <summary>The gallery's filter: a group of buttons for the years, and one for the kinds of lines.</summary>
public sealed class DialogMenuVoiceFilterMain : Component
{
    [Authored] private CommonFilterButtons m_years = null!;
    [Authored] private CommonFilterButtons m_kinds = null!;

    public FilterBase gridFilter1 => field ??= new FilterBase(m_years);

    public FilterBase gridFilter2 => field ??= new FilterBase(m_kinds);

    /// <summary>A group whose first button means "all". Each of the others stands for a bit, from the lowest up.</summary>
    public sealed class FilterBase
    {
        private readonly CommonFilterButtons m_group;

        public FilterBase(CommonFilterButtons group)
        {
            m_group = group;
            group.SetMultiPress(true);
            group.SetAllFlag(0);
        }

        public CommonFilterButton[] btnlist => m_group.Button;

        /// <summary>Every bit comes to the same as none.</summary>
        public int Bits
        {
            get => btnlist.Skip(1).Select((button, bit) => button.IsOn ? 1 << bit : 0).Sum();
            set
            {
                BtnOn(0, true);
                for (var i = 1; i < btnlist.Length; i++)
                    BtnOn(i, (value >> (i - 1) & 1) == 1);
            }
        }

        public CommonFilterButton? Btn(int index) => btnlist.ElementAtOrDefault(index);

        public void Btn01On(bool on) => BtnOn(0, on);
        public void Btn02On(bool on) => BtnOn(1, on);
        public void Btn03On(bool on) => BtnOn(2, on);
        public void Btn04On(bool on) => BtnOn(3, on);

        public bool IsBtn01On => Btn(0) is { IsOn: true };
        public bool IsBtn02On => Btn(1) is { IsOn: true };
        public bool IsBtn03On => Btn(2) is { IsOn: true };
        public bool IsBtn04On => Btn(3) is { IsOn: true };

        public void Btn01Enable(bool on) => m_group.SetActive(0, on);
        public void Btn02Enable(bool on) => m_group.SetActive(1, on);
        public void Btn03Enable(bool on) => m_group.SetActive(2, on);
        public void Btn04Enable(bool on) => m_group.SetActive(3, on);

        public void Btn01Text(string text) => m_group.SetButtonLabel(0, text);
        public void Btn02Text(string text) => m_group.SetButtonLabel(1, text);
        public void Btn03Text(string text) => m_group.SetButtonLabel(2, text);
        public void Btn04Text(string text) => m_group.SetButtonLabel(3, text);

        /// <summary>The first button can only be turned on, which turns all others off.</summary>
        private void BtnOn(int index, bool on)
        {
            if (Btn(index) is { } button && button.IsOn != (on || index == 0))
                m_group.SelectButton(index);
        }
    }
}
